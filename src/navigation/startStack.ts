import type {RootStackName} from '@/core/navigation/routes'
import {cell, writeCell} from '@/core/state/cells'
import {asyncStorage} from '@/core/storage/asyncStorage'

/** The root stack that is shown when the app starts; null until the storage has been read. */
export const aStartStack = cell<RootStackName | null>('@app/startStack', null)

export async function pickStartStack() {
  const stored = await asyncStorage.gets(['INTRODUCTION', 'TOKEN']).catch(() => [])
  const [storedStack, token] = stored.map(([, text]) => text)

  if (!storedStack) return writeCell(aStartStack, 'IntroductionStack')
  const isMember = storedStack === 'AfterAuthStack' && token
  writeCell(aStartStack, isMember ? 'AfterAuthStack' : 'BeforeAuthStack')
}
