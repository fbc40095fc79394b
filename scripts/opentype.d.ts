/**
 * Declares the package without types, so what is imported from it is `any`.
 */
declare module 'opentype.js'
