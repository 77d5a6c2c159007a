import {View, type ViewProps} from './View'

/**
 * `src/indexes/` exports this as `View`: there, a view has padding unless `size` tells otherwise.
 * The app's own code uses `View` itself.
 */
export const PaddedView = ({size = 'normal', ...props}: ViewProps) => (
  <View size={size} {...props} />
)
