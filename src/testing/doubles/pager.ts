import {Component, createElement} from 'react'
import type {PagerViewProps} from 'react-native-pager-view'

/** Renders all its pages at once. A test swipes by firing `pageSelected` on "pagerTI". */
export class PagerDouble extends Component<PagerViewProps> {
  setPage() {}
  setPageWithoutAnimation() {}

  override render() {
    return createElement('PagerView', {...this.props, testID: 'pagerTI'})
  }
}
