import {View, type ViewProps} from './View'

/**
 * Exported as `View` by `src/indexes/`, which the app itself doesn't use. Unlike the app's own
 * `View`, it is padded by default.
 */
export const PaddedView = ({size = 'normal', ...props}: ViewProps) => (
  <View size={size} {...props} />
)
