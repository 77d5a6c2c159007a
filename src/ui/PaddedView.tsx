import {View, type ViewProps} from './View'

/** What `src/indexes/` exports as `View`. Unlike the app's own `View`, it is padded by default. */
export const PaddedView = ({size = 'normal', ...props}: ViewProps) => (
  <View size={size} {...props} />
)
