import {StyleSheet} from 'react-native'

import {Button} from '@/ui/buttons/Button'
import {Image, type ImageSource} from '@/ui/picture/Image'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {buttonRows, type ButtonLook, type OrderFacts} from './buttonRows'

export type OrderAction = {label: string; icon?: ImageSource; onPress: () => void}

/** An order's action buttons, laid out by its status. Unused for now: no screen draws them. */
export function DetailTransactionButton({
  buttonFunction: actions = [],
  ...order
}: OrderFacts & {buttonFunction?: OrderAction[]}) {
  const rows = buttonRows(actions.length, order)
  if (rows.length === 0) return null

  const looks = rows.flat()
  return (
    <View gap={spacings.space10}>
      {rows.map((row, rowIndex) => (
        <View key={rowIndex} row gap={spacings.space10}>
          {row.map((look, index) => {
            const action = actions[looks.indexOf(look)]
            return action && <ActionButton key={index} action={action} look={look} />
          })}
        </View>
      ))}
    </View>
  )
}

function ActionButton({action, look: {preset, shows}}: {action: OrderAction; look: ButtonLook}) {
  const icon = action.icon && shows !== 'label' ? <ButtonIcon icon={action.icon} /> : undefined
  const isIconOnly = shows === 'icon' && icon !== undefined

  return (
    <Button
      preset={preset}
      flex={!isIconOnly}
      text={action.label}
      leftIcon={icon}
      textCointainerStyles={styles.content}
      onPress={() => action.onPress()}
    >
      {isIconOnly && icon}
    </Button>
  )
}

function ButtonIcon({icon}: {icon: ImageSource}) {
  return <Image source={icon} style={styles.icon} />
}

const styles = StyleSheet.create({
  content: {gap: spacings.space10},
  icon: {width: spacings.space16, height: spacings.space16},
})
