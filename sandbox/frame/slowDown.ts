import type {MiddlewareHandler} from 'hono'
import type {Env} from './area.ts'

/** Waits before each request is answered: between half and one and a half times `delayMs`. */
export const slowDown =
  (delayMs: number): MiddlewareHandler<Env> =>
  async (_c, next) => {
    await new Promise(resolve => setTimeout(resolve, delayMs * (0.5 + Math.random())))
    await next()
  }
