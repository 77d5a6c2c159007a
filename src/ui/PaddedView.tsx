import {View, type ViewProps} from './View'

/**
 * What `src/indexes/kit.ts` exports as `View`. Unlike the `View` that the app's screens import, it
 * is padded by default.
 */
export const PaddedView = ({size = 'normal', ...props}: ViewProps) => (
  <View size={size} {...props} />
)
