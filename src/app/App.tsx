import {sIsMember} from '@/core/member/cells'
import {useCellValue} from '@/core/state/useCell'
import {Text} from '@/ui/Text'

import {withAppProvider} from './withAppProvider'

function Root() {
  const isMember = useCellValue(sIsMember)
  return <Text>{isMember ? 'Member' : 'Tamu'}</Text>
}

export const App = withAppProvider(Root)
