import {Hono, type Context} from 'hono'
import type {Services} from '../services/createServices.ts'
import type {State} from '../state.ts'
import type {Body} from './body.ts'

export type Env = {Variables: {state: State; services: Services; body: Body}}

/** One request to one sandbox. Routes keep nothing themselves: their data is in `c.var.state`. */
export type Call = Context<Env>

export const createArea = () => new Hono<Env>()

/** The full address of a picture or page of the sandbox, under the name that the caller used. */
export const addressOf = (c: Call, path: string) => new URL(c.req.url).origin + path
