import {StyleSheet} from 'react-native'

import {Button} from '@/ui/buttons/Button'
import {Empty} from '@/ui/feedback/Empty'
import {spacings} from '@/ui/theme/metrics'

type Props = {text?: string; action?: {text: string; onPress: () => void}}

/** For a checkout or a result that has nothing to show, as after a reload of the browser. */
export function NoPayment({text, action}: Props) {
  return (
    <Empty picture="notFound" title="Data tidak ditemukan" text={text}>
      {action && <Button preset="button48activeBig" {...action} style={styles.button} />}
    </Empty>
  )
}

const styles = StyleSheet.create({
  button: {minWidth: spacings.space200, marginTop: spacings.space12},
})
