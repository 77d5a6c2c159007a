import {Header} from '@/shared/header/Header'
import {useInsets} from '@/ui/layout/useInsets'
import {colors} from '@/ui/theme/colors'
import {View} from '@/ui/View'

/** The header of those screens in the account's stack that don't bring their own. */
export function ProfileStackHeader({title}: {title?: string}) {
  const {top} = useInsets()

  return (
    <View backgroundColor={colors.background} style={{paddingTop: top}}>
      <Header haveArrowBack notShowSearch headerText={title} />
    </View>
  )
}
