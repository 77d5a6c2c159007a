import {registerRootComponent} from 'expo'

// A push message may start this code without any screen. So the module that handles it must be
// loaded here: an import of a name would load it only when the name is used.
import './src/platform/push/push'

import {App} from './src/app/App'
import {prepareApp} from './src/app/prepareApp'

prepareApp()
registerRootComponent(App)
