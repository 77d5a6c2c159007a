import {StyleSheet} from 'react-native'

import {spacings} from '../theme/metrics'
import {View} from '../View'
import {HeaderBackButton} from './HeaderBackButton'
import {HeaderTitle} from './HeaderTitle'

type Props = {
  title: string | undefined
  /** Without it, no back arrow is drawn. */
  onBack?: () => void
}

/** Looks like a navigator's header, for screens that hide it. The background is transparent. */
export function PageHeader({title, onBack}: Props) {
  return (
    <View style={styles.header}>
      {onBack && (
        <View style={styles.arrow}>
          <HeaderBackButton onPress={onBack} />
        </View>
      )}
      <HeaderTitle>{title}</HeaderTitle>
    </View>
  )
}

const styles = StyleSheet.create({
  header: {height: spacings.space56, alignItems: 'center', justifyContent: 'center'},
  arrow: {position: 'absolute', left: spacings.space16},
})
