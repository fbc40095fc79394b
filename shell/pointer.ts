const style = (cursor: string): void => {
  if (typeof document !== 'undefined') document.documentElement.style.cursor = cursor
}

/** The system's pointer gives way to the drawn hand or to what is carried. */
export const hideMouse = (): void => style('none')
export const showMouse = (): void => style('default')
