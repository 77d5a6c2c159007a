/*
 * Shows a member's photos and videos, either as two short previews on one page or as the whole of
 * one kind. Both lists are held here and passed to whichever view is open, so switching views
 * keeps the rows already loaded. A pressed photo opens in the image viewer, and a pressed video
 * leads to its post or, for a YouTube link, to a question first.
 */
import {useState} from 'react'

import {usePagedList} from '@/core/query/usePagedList'
import {openHubRoute} from '@/shared/hub/hubRoutes'
import {PullToRefresh} from '@/ui/list/PullToRefresh'
import {ImageViewer} from '@/ui/viewer/ImageViewer'

import {SectionPage} from '../dashboard/layout'
import {OutsideVideoQuestion} from '../video/OutsideVideoQuestion'
import {isYouTubeLink} from '../video/rules'
import type {GalleryItem, GalleryType} from './api'
import {SectionPreview, WholeSection, type GallerySection} from './sections'
import {fetchListGallery} from './state'
import {PhotoTile, VideoTile} from './tiles'

/** The photos and videos of a member's posts: a preview of both, or all of one kind. */
export function Gallery({profileId}: {profileId: string}) {
  const photos = usePagedList(fetchListGallery({type: 'foto', memberId: profileId}))
  const videos = usePagedList(fetchListGallery({type: 'video', memberId: profileId}))

  // Undefined stands for the page with both previews.
  const [expanded, setExpanded] = useState<GalleryType>()
  // An index into photos.rows. The first photo has the index 0, so the viewer's visibility is
  // tested against undefined and not by truthiness.
  const [viewedIndex, setViewedIndex] = useState<number>()
  const [outsideLink, setOutsideLink] = useState<string>()

  function openVideo({url, id_feed}: GalleryItem) {
    // Any other video is shown on the detail page of its post, which is found by id_feed and not
    // by the url.
    if (isYouTubeLink(url)) setOutsideLink(url)
    else openHubRoute('VideoDetail', {timelineId: id_feed})
  }

  const sections: Record<GalleryType, GallerySection> = {
    foto: {
      title: 'Foto',
      emptyText: 'Belum ada foto',
      list: photos,
      // The label counts from 1 and the viewer from 0: the first photo is "Foto 1" and opens index
      // 0. The same index serves the preview and the whole section, because the preview shows the
      // first rows of the same list.
      renderTile: (photo, index) => (
        <PhotoTile photo={photo} position={index + 1} onPress={() => setViewedIndex(index)} />
      ),
    },
    video: {
      title: 'Video',
      emptyText: 'Belum ada video',
      list: videos,
      renderTile: video => <VideoTile video={video} onPress={() => openVideo(video)} />,
    },
  }

  // The viewer and the question stand outside the switch, so they work from both views. The viewer
  // is given every photo loaded so far, not just the previewed ones.
  return (
    <>
      {expanded ? (
        <WholeSection {...sections[expanded]} onHide={() => setExpanded(undefined)} />
      ) : (
        <SectionPage
          refreshControl={
            <PullToRefresh
              refreshing={photos.isRefreshing || videos.isRefreshing}
              onRefresh={() => Promise.all([photos.reload(), videos.reload()])}
            />
          }
        >
          <SectionPreview {...sections.foto} onShow={() => setExpanded('foto')} />
          <SectionPreview {...sections.video} onShow={() => setExpanded('video')} />
        </SectionPage>
      )}
      <ImageViewer
        visible={viewedIndex !== undefined}
        images={photos.rows.map(photo => photo.url)}
        startIndex={viewedIndex}
        onClose={() => setViewedIndex(undefined)}
      />
      <OutsideVideoQuestion
        visible={outsideLink !== undefined}
        url={outsideLink ?? ''}
        onClose={() => setOutsideLink(undefined)}
      />
    </>
  )
}
