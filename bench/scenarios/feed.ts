import {defineScenario} from '../frame/scenario.ts'
import {measureScroll, SCROLL_FIGURES} from '../probes/scrolling.ts'

const POSTS = 300
/** The average height of the seeded posts on the bench's screen. */
const POST_PX = 370
/**
 * The floor app (`bench/apps/floor.tsx`) has no posts. Its products are scrolled as far as in the
 * scenario `scroll`.
 */
const FLOOR_PX = 20_000

export const feedScroll = defineScenario({
  title: `Scroll past ${POSTS} mixed posts`,
  figures: SCROLL_FIGURES,
  async floor(visit) {
    await visit.app.open()
    return measureScroll(visit, visit.app.text(/^Rp/), FLOOR_PX)
  },
  async app(visit) {
    // Triples the seeded posts, so that the list does not end before the scrolling does.
    const {posts, nextId} = visit.sandbox.state.hubFeed
    posts.push(...[...posts, ...posts].map(post => ({...post, id: nextId()})))

    await visit.app.open({as: 'buyer', path: '/?screen=HomeHub'})
    return measureScroll(visit, visit.app.testId('postCardTI'), POSTS * POST_PX)
  },
})
