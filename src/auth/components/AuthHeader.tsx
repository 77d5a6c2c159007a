import {goBack} from '@/core/navigation/openRoute'
import {HeaderBackButton} from '@/ui/navigation/HeaderBackButton'
import {HeaderTitle} from '@/ui/navigation/HeaderTitle'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

/** Like a stack's header, but clear: the screen's picture shows through it. */
export function AuthHeader({title}: {title: string}) {
  return (
    <View row size="plain" alignItems="center" justifyContent="center" height={spacings.space56}>
      <View size="plain" position="absolute" left={spacings.space16}>
        <HeaderBackButton onPress={goBack} />
      </View>
      <HeaderTitle>{title}</HeaderTitle>
    </View>
  )
}
