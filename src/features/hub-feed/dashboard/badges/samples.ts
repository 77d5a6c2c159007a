// The server keeps no badges: every member's dashboard shows these.
import {colors} from '@/ui/theme/colors'

/**
 * Also printed as the denominator on each card. A badge counts as finished only when its tier
 * equals this number exactly.
 */
export const TOP_TIER = 10

export type Badge = {
  /** 0 is locked, `TOP_TIER` is finished. */
  tier: number
  name: string
  /**
   * The colour fills the category pill, except at tier 0, where the card background is used
   * instead.
   */
  category: {name: string; color: string}
  description: string
  /** What is left to do; a finished badge has none. */
  task?: {caption: string; done: number; target: number; color?: string}
  /**
   * An amount of Do Zevi, the member's balance. A badge with a price is bought instead of claimed.
   */
  price?: string
}

export type BadgeSection = {
  /**
   * Serves as the React key of the section too, so titles must be unique.
   */
  title: string
  subtitle: string
  badges: Badge[]
  offersClaimAll?: boolean
  hasMore?: boolean
}

/**
 * One reward shared by all badges: a card shows it whenever the badge has a task.
 */
export const REWARD = {text: '500 XP & 1.000 Points', bonus: 'Bonus 5% EXP (Permanen)'}

const HUB = {name: 'Hub Activity', color: colors.primaryPurple}

/**
 * `socialButterfly(1, 4)` is tier 1 with 4 of 5 done, a bar at 0.8. The target is fixed, so `done`
 * should stay between 0 and 5.
 */
const socialButterfly = (tier: number, done: number): Badge => ({
  tier,
  name: 'Social Butterfly',
  category: HUB,
  description: 'Mengundang 5 teman untuk membuat akun di Nuvexa',
  task: {caption: 'Mengundang teman', done, target: 5},
})

/**
 * Sets its own bar colour, unlike `socialButterfly`, which leaves the choice to `Progressbar`.
 */
const shopperHopper = (tier: number, done: number): Badge => ({
  tier,
  name: 'Shopper Hopper',
  category: {name: 'Market Activity', color: colors.blueMarket},
  description: 'Membeli 60 items di Market Nuvexa',
  task: {caption: 'Membeli items', done, target: 60, color: colors.primaryPurple},
})

/**
 * The counts in titles and subtitles are plain text, not computed from `badges`: the second
 * section says 10 and lists two. Editing a list doesn't update them. The premium badge is a locked
 * `socialButterfly` with a price added, which swaps its claim button for one that shows "2000".
 */
export const BADGE_SECTIONS: BadgeSection[] = [
  {
    title: 'Badges Selesai (2)',
    subtitle: 'Kamu memiliki 2 Badge yang telah selesai',
    hasMore: true,
    badges: [
      {
        tier: TOP_TIER,
        name: 'Guild Developer',
        category: HUB,
        description: 'Mencapai level maksimal pada Ra Zur',
      },
      {
        tier: TOP_TIER,
        name: 'Competition Handler',
        category: {name: 'Tournament Activity', color: colors.textWarningRed},
        description: 'Mengikuti 50 Turnamen di Nuvexa',
      },
    ],
  },
  {
    title: 'Badges Dimiliki (10)',
    subtitle: 'Kamu memiliki 2 Badges yang belum diklaim',
    offersClaimAll: true,
    hasMore: true,
    badges: [socialButterfly(1, 4), shopperHopper(9, 32)],
  },
  {
    title: 'Badges Terkunci (2)',
    subtitle: 'Kamu memiliki 2 Badges yang belum dimiliki',
    hasMore: true,
    badges: [socialButterfly(0, 0), shopperHopper(0, 0)],
  },
  {
    title: 'Badges Premium (1)',
    subtitle: 'Tukarkan Do Zevis-mu dan dapatkan Premium Badges!',
    badges: [{...socialButterfly(0, 0), price: '2000'}],
  },
]
