import {View, type ViewProps} from './View'

/** Like `View`, but padded by default. */
export const PaddedView = ({size = 'normal', ...props}: ViewProps) => (
  <View size={size} {...props} />
)
