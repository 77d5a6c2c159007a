import type {Unsubscribe} from '../listeners'

type Handlers = {onOpen(): void; onData(data: string): void; onEnd(): void}

/** Opens one connection for server-sent events. Nothing is reported once it has been closed. */
export type OpenEventSource = (url: string, handlers: Handlers) => Unsubscribe
