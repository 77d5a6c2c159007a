import {StyleSheet} from 'react-native'

import {Pressable, type PressableProps} from '@/ui/buttons/Pressable'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'

type Props = PressableProps & {
  label: string
  /** A card shows only the icon, and a post's page the label too. */
  showsLabel?: boolean
}

/** One of the three buttons in a post's action bar. Its child is the icon. */
export function BarButton({label, showsLabel, children, ...props}: Props) {
  return (
    <Pressable
      aria-label={label}
      {...props}
      style={[barStyles.third, props.disabled && barStyles.disabled]}
    >
      {children}
      {showsLabel && <BarLabel text={label} />}
    </Pressable>
  )
}

export const BarLabel = ({text}: {text: string}) => (
  <Text type="fs14fw600DarkGrey" numberOfLines={1} selectable={false}>
    {text}
  </Text>
)

export const BAR_ICON_SIZE = spacings.space22

export const barStyles = StyleSheet.create({
  third: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacings.space6,
    height: spacings.space44,
  },
  disabled: {opacity: 0.4},
})
