import {registerRootComponent} from 'expo'

// A push may wake this code while no screen is mounted: its port has to be loaded, not just used.
import './src/platform/push/push'

import {App} from './src/app/App'
import {prepareApp} from './src/app/prepareApp'

prepareApp()
registerRootComponent(App)
