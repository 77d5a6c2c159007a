import {View, type ViewProps} from './View'

/**
 * The `View` of `src/indexes/kit.ts`, which the app itself doesn't import. Unlike the `View` of the
 * app's screens, it is padded by default.
 */
export const PaddedView = ({size = 'normal', ...props}: ViewProps) => (
  <View size={size} {...props} />
)
