import {sMemberId} from '@/core/member/cells'
import {useCellValue} from '@/core/state/useCell'
import {Button} from '@/ui/buttons/Button'
import {Icon} from '@/ui/picture/Icon'
import {spacings} from '@/ui/theme/metrics'

import {openHubRoute} from '../hubRoutes'
import {ProfileFollowButton} from './ProfileFollowButton'

export function HubProfileActionButton({memberId}: {memberId: string}) {
  const isViewer = useCellValue(sMemberId) === memberId
  if (!isViewer) return <ProfileFollowButton memberId={memberId} />

  return (
    <Button
      preset="button35"
      text="Ubah Profil"
      leftIcon={<Icon name="iconEditTimeline" size={spacings.space16} />}
      textCointainerStyles={{gap: spacings.space8}}
      onPress={() => openHubRoute('EditProfileTimeline')}
    />
  )
}
