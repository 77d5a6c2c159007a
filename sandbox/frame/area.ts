import {Hono, type Context} from 'hono'
import type {Services} from '../services/createServices.ts'
import type {State} from '../state.ts'
import type {Body} from './body.ts'

export type Env = {Variables: {state: State; services: Services; body: Body}}

/**
 * One request. Routes keep no data of their own, since several sandboxes may run at once: it is in
 * `c.var.state`.
 */
export type Call = Context<Env>

export const createArea = () => new Hono<Env>()

/** The full URL of a path of the sandbox, with the host name that the caller used. */
export const addressOf = (c: Call, path: string) => new URL(c.req.url).origin + path
