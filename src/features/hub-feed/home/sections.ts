/*
 * Defines the hub's sections and the cell that holds the selected one.
 */
import {memberCell} from '@/core/state/cells'
import type {ImageKey} from '@/ui/theme/images'

export type TimelineFilter = {
  filterName: string
  icon: ImageKey
  iconOff: ImageKey
  /** The section is not open yet. */
  isCooming: boolean
}

/**
 * `HomeHub` decides by the section's name, not by `isCooming`, so opening a section also takes a
 * branch there.
 */
export const dataFilter: TimelineFilter[] = [
  {filterName: 'Timeline', icon: 'iconTimeline', iconOff: 'iconTimelineOff', isCooming: false},
  {filterName: 'Fanpages', icon: 'iconFanpages', iconOff: 'iconFanpagesOff', isCooming: true},
  {filterName: 'Groups', icon: 'iconGroups', iconOff: 'iconGroupsOff', isCooming: true},
  {filterName: 'Video', icon: 'iconVideos', iconOff: 'iconVideosOff', isCooming: true},
  {filterName: 'Badges', icon: 'iconBadges', iconOff: 'iconBadgesOff', isCooming: true},
]

/**
 * `HomeHub` compares this value with the literal 'Timeline', so both must be renamed together.
 */
export const aSelectedFilterTimeline = memberCell('SelectedFilterTimeline', 'Timeline')
