import type {ReactNode} from 'react'
import {RefreshControl, type StyleProp, type ViewStyle} from 'react-native'

import {SPINNER_COLOR} from '../feedback/Spinner'
import {colors} from '../theme/colors'

export type PullToRefreshProps = {
  refreshing: boolean
  onRefresh: () => void
  /** The list is drawn upside down. */
  inverted?: boolean
  /** The scroll view sets this and `children`. */
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** The `refreshControl` of a scroll view or list. In a browser it is a button above the content. */
export function PullToRefresh({inverted: _inverted, ...props}: PullToRefreshProps) {
  return (
    <RefreshControl
      colors={SPINNER_COLORS}
      progressBackgroundColor={colors.backgroundImage}
      {...props}
    />
  )
}

const SPINNER_COLORS = [SPINNER_COLOR]
