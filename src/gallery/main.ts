/*
 * Starts loading the fonts, then registers the gallery as the root component.
 */
import {registerRootComponent} from 'expo'

import {loadFonts} from '@/ui/theme/loadFonts'

import {Gallery} from './Gallery'

loadFonts()
registerRootComponent(Gallery)
