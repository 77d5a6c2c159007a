import {Hono, type Context} from 'hono'
import type {Services} from '../services/createServices.ts'
import type {State} from '../state.ts'
import type {Body} from './body.ts'

export type Env = {Variables: {state: State; services: Services; body: Body}}

/**
 * One request, with the data of the sandbox that answers it in `c.var.state`. Several sandboxes may
 * run at once, so routes must keep no data in variables of their own.
 */
export type Call = Context<Env>

export const createArea = () => new Hono<Env>()

/** The full URL of a path of the sandbox, with the host name that the caller used. */
export const addressOf = (c: Call, path: string) => new URL(c.req.url).origin + path
