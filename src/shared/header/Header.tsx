import {NavigationContext} from '@react-navigation/native'
import {use, type ComponentType, type ReactNode} from 'react'
import {StyleSheet} from 'react-native'

import {goBack} from '@/core/navigation/openRoute'
import {restoreMemberSearch} from '@/shared/search/searchCells'
import {BackArrow} from '@/ui/navigation/BackArrow'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {HeaderIcons, type HeaderIconsProps} from './HeaderIcons'
import {SearchBox, type SearchBoxProps} from './SearchBox'

export type HeaderProps = SearchBoxProps &
  HeaderIconsProps & {
    haveArrowBack?: boolean
    /** A title in place of the search box. */
    headerText?: string
    notShowSearch?: boolean
    /** Drawn in place of `HeaderIcons`. */
    CustonIconList?: ComponentType
    /** Like `CustonIconList`, for icons that depend on the screen's data. Null draws none. */
    icons?: ReactNode
  }

/** The top bar that a screen draws itself: back arrow, title or search box, icons. */
export function Header({
  haveArrowBack,
  headerText,
  notShowSearch,
  isProfile,
  prevRoute,
  CustonIconList,
  icons = CustonIconList && <CustonIconList />,
  ...search
}: HeaderProps) {
  const navigation = use(NavigationContext)

  function leave() {
    restoreMemberSearch(navigation?.getState().index ?? 0)
    goBack()
  }

  return (
    <View row testID="headerTI" style={styles.bar}>
      {haveArrowBack && <BackArrow onPress={leave} />}
      {headerText ? (
        <Text wrap role="heading" type="fs18fw700White" numberOfLines={1}>
          {headerText}
        </Text>
      ) : notShowSearch ? (
        <View flex />
      ) : (
        <SearchBox {...search} />
      )}
      {icons === undefined ? <HeaderIcons isProfile={isProfile} prevRoute={prevRoute} /> : icons}
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {minHeight: spacings.space56, alignItems: 'center', paddingHorizontal: spacings.space16},
})
