import {colors} from '@/ui/theme/colors'

import {LINK_PATTERN} from './url'

/** How mentions behave in the hub's text inputs. */
export const triggersConfig = {
  mention: {trigger: '@', isDeletedAsWhole: true, isInsertSpaceAfterMention: true},
} as const

/** What stands out in a hub text, besides mentions. */
export const patternsConfig = {
  url: {pattern: LINK_PATTERN, textStyle: {color: colors.primary}},
} as const
