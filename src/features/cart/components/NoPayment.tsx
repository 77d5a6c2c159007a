import {StyleSheet} from 'react-native'

import {Button} from '@/ui/buttons/Button'
import {Empty} from '@/ui/feedback/Empty'
import {spacings} from '@/ui/theme/metrics'

type Action = {text: string; onPress: () => void}
type Props = {text?: string; action?: Action; secondAction?: Action}

/** For a checkout or a result that has nothing to show, as after a reload of the browser. */
export function NoPayment({text, action, secondAction}: Props) {
  return (
    <Empty picture="notFound" title="Data tidak ditemukan" text={text}>
      {action && <Button preset="button48activeBig" {...action} style={styles.button} />}
      {secondAction && (
        <Button preset="button48primaryBorder" {...secondAction} style={styles.button} />
      )}
    </Empty>
  )
}

const styles = StyleSheet.create({
  button: {minWidth: spacings.space200, marginTop: spacings.space12},
})
