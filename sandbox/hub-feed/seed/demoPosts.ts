/** The ids of the seeded posts that tests and notices name. */
export const demoPosts = {
  /** By the demo buyer, with one photo and twelve comments. The buyer wrote the second comment. */
  buyersDiscussed: '1',
  /** By the demo seller, who mentions the buyer in it. */
  mention: '2',
  buyersUnderReview: '3',
  buyersHidden: '4',
  buyersRemoved: '5',
  buyersTwoPhotos: '6',
  buyersVideo: '7',
  // The following posts are by other members.
  longText: '8',
  fivePhotos: '9',
  video: '10',
  youtube: '11',
  withoutResponse: '12',
  reportedByBuyer: '13',
  hidden: '14',
}
