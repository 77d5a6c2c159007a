import {colors} from '@/ui/theme/colors'

import {LINK_PATTERN} from './url'

/** How mentions behave in the hub's text inputs. */
export const triggersConfig = {
  mention: {trigger: '@', isDeletedAsWhole: true, isInsertSpaceAfterMention: true},
} as const

/** The parts of a hub text that are highlighted, besides mentions. */
export const patternsConfig = {
  url: {pattern: LINK_PATTERN, textStyle: {color: colors.primary}},
} as const
