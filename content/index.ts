import { Tarvio } from '../controller/start'
import { define } from '../library/symbols'
import { baby } from './baby'
import { balloons } from './balloons'
import { cast } from './cast'
import { levelPages } from './levelpages'
import { props } from './props'
import { puppy } from './puppy'
import { scenes } from './scenes'
import { screens } from './screens'

/** Everything that can be made by name. */
define([Tarvio, ...baby, ...balloons, ...cast, ...levelPages, ...props, ...puppy, ...scenes, ...screens])
