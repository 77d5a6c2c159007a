import {createElement, useImperativeHandle, type Ref} from 'react'
import type {PagerViewProps} from 'react-native-pager-view'

const commands = {setPage() {}, setPageWithoutAnimation() {}}

/** Holds all its pages at once. A test swipes by firing `pageSelected` on "pagerTI". */
export function PagerDouble({ref, ...props}: PagerViewProps & {ref?: Ref<typeof commands>}) {
  useImperativeHandle(ref, () => commands)
  return createElement('PagerView', {...props, testID: 'pagerTI'})
}
