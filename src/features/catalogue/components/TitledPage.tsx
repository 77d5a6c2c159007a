import type {ReactNode} from 'react'

import {Header} from '@/shared/header/Header'
import {Screen} from '@/ui/layout/Screen'
import {useInsets} from '@/ui/layout/useInsets'
import {colors} from '@/ui/theme/colors'
import {View} from '@/ui/View'

/**
 * A page with the marketplace's coloured header. Without a title, the header shows a box that opens
 * the search.
 */
export function TitledPage({title, children}: {title: string | undefined; children: ReactNode}) {
  const insets = useInsets()

  return (
    <Screen edges={['bottom']}>
      <View backgroundColor={colors.marketplaceHeader} style={{paddingTop: insets.top}}>
        <Header haveArrowBack disabled headerText={title} />
      </View>
      {children}
    </Screen>
  )
}
