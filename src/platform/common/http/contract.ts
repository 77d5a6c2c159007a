import type {Unsubscribe} from '../listeners'

type Handlers = {onOpen(): void; onData(data: string): void; onEnd(): void}

/**
 * Opens one connection for server-sent events. The returned function closes it; no handler is
 * called after that.
 */
export type OpenEventSource = (url: string, handlers: Handlers) => Unsubscribe
