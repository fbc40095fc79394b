import { Tarvio } from '../controller/start'
import { define } from '../library/symbols'
import { baby } from './baby'
import { cast } from './cast'
import { props } from './props'
import { puppy } from './puppy'

/** Everything that can be made by name. */
define([Tarvio, ...baby, ...cast, ...props, ...puppy])
