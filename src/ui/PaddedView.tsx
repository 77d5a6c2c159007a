/*
 * Gives `View` its "normal" padding unless the caller passes another `size`.
 */
import {View, type ViewProps} from './View'

export const PaddedView = ({size = 'normal', ...props}: ViewProps) => (
  <View size={size} {...props} />
)
