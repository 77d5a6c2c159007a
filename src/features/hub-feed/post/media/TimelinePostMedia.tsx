import type {TimelineMedia} from '../../state/types'
import {PostVideo} from './PostVideo'
import {TimelineImageCarousel} from './TimelineImageCarousel'
import {TimelineImageGrid} from './TimelineImageGrid'

type Props = {id: string; media: TimelineMedia[]; isDetail: boolean}

/** A post has either photos or one video, so the first item decides. */
export function TimelinePostMedia({id, media, isDetail}: Props) {
  const [first] = media
  if (first?.type === 'Video') return <PostVideo id={id} video={first} isDetail={isDetail} />
  if (first?.type !== 'Image') return null

  return isDetail ? (
    <TimelineImageCarousel media_list={media} />
  ) : (
    <TimelineImageGrid id={id} media_list={media} />
  )
}
