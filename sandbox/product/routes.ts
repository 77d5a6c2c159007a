import {createArea} from '../frame/area.ts'
import {detailRoutes} from './detailRoutes.ts'

export const productRoutes = createArea().route('/marketplace', detailRoutes)
