import {addressOf, createArea} from '../frame/area.ts'

export const serviceRoutes = createArea()

serviceRoutes.get('/ping', c => c.text('ok'))

serviceRoutes.get('/remote-config', c => c.json(c.var.services.remoteConfig.read(addressOf(c, ''))))
