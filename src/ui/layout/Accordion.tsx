/*
 * Draws a title that shows or hides the content below it. What is open is kept as one id, in the
 * state of the group or, outside a group, in the section's own. A press writes the section's id
 * there, or `undefined` if it was open; as a group has room for one id, opening a section closes
 * the one before.
 */
import {createContext, use, useState, type ReactNode} from 'react'
import {StyleSheet, type StyleProp, type ViewStyle} from 'react-native'

import {PressArea} from '../buttons/PressArea'
import {Icon} from '../picture/Icon'
import {Text} from '../Text'
import {colors} from '../theme/colors'
import type {TextType} from '../theme/fonts'
import {spacings} from '../theme/metrics'
import {View} from '../View'

type Id = string | number
/**
 * Has the shape of what `useState` returns, so a group can pass its state on as it is.
 */
type OpenSection = [id: Id | undefined, open: (id: Id | undefined) => void]

/**
 * `undefined` means that there is no group around the section.
 */
const GroupContext = createContext<OpenSection | undefined>(undefined)

/** Keeps at most one of the `Accordion`s inside it open. */
export function AccordionGroup({children}: {children?: ReactNode}) {
  const openSection = useState<Id>()
  return <GroupContext value={openSection}>{children}</GroupContext>
}

type Props = {
  title: string
  /** Unique within its `AccordionGroup`. */
  id: Id
  /** Drawn right of the title, in place of the chevron. */
  right?: (state: {isExpanded: boolean}) => ReactNode
  customBackgroundColor?: string
  /** The title's text preset. */
  defaultText?: TextType
  /**
   * Applies to the pressable title row, after its background colour, and not to the content.
   */
  style?: StyleProp<ViewStyle>
  /**
   * Mounted only while the section is open, so its state is lost on closing.
   */
  children?: ReactNode
}

export function Accordion({
  title,
  id,
  right = drawChevron,
  customBackgroundColor = colors.transparent,
  defaultText = 'fs16fw600White',
  style,
  children,
}: Props) {
  // Hooks must run in every render, so this state exists within a group too, where it stays
  // unused.
  const alone = useState<Id>()
  const [openId, open] = use(GroupContext) ?? alone
  // Compared strictly: the id 0 is not taken for "none open", and 1 differs from "1".
  const isExpanded = openId === id

  return (
    <View>
      <PressArea
        aria-expanded={isExpanded}
        onPress={() => open(isExpanded ? undefined : id)}
        style={[styles.title, {backgroundColor: customBackgroundColor}, style]}
      >
        <Text wrap type={defaultText}>
          {title}
        </Text>
        {right({isExpanded})}
      </PressArea>
      {isExpanded && children}
    </View>
  )
}

const drawChevron = ({isExpanded}: {isExpanded: boolean}) => (
  <Icon name={isExpanded ? 'iconChevronUp' : 'iconChevronDown'} size={spacings.space14} />
)

const styles = StyleSheet.create({
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space12,
    minHeight: spacings.space48,
    paddingHorizontal: spacings.space16,
    paddingVertical: spacings.space8,
  },
})
