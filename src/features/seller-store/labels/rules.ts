export type RequestStage = 'waiting' | 'granted' | 'rejected' | 'switchedOff'

const DECIDED: Partial<Record<string, RequestStage>> = {
  '3': 'granted',
  '4': 'rejected',
  '5': 'switchedOff',
}

/** Undefined before a request. A status that the app doesn't know counts as waiting. */
export const stageOf = (status = '') =>
  status === '' || status === '0' ? undefined : (DECIDED[status] ?? 'waiting')
