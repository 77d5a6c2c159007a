import {View, type ViewProps} from './View'

/** The layout box as the barrel of components offers it: padded unless `size` says otherwise. */
export const PaddedView = ({size = 'normal', ...props}: ViewProps) => (
  <View size={size} {...props} />
)
