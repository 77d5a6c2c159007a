export type RequestStage = 'waiting' | 'granted' | 'rejected' | 'switchedOff'

const DECIDED: Partial<Record<string, RequestStage>> = {
  '3': 'granted',
  '4': 'rejected',
  '5': 'switchedOff',
}

/** How far the store's request for a label has got. Undefined if there was no request. */
export const stageOf = (status = '') =>
  status === '' || status === '0' ? undefined : (DECIDED[status] ?? 'waiting')
