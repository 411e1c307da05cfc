/*
 * Turns a pro's record into the shapes the API shows: a public profile, and that profile extended
 * with what a booking needs. The second spreads the first, so a field added to the profile also
 * reaches the pro of a booking.
 */
import type { BookedPro } from '@tolvik/common/bookings/types';
import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { today } from '../clock.ts';
import type { Multilingual } from '../http/text.ts';
import { getPictureUrl, getProfileUrl } from '../pros.ts';
import type { Pro } from '../records/pros.ts';
import { reviewsOf } from '../records/reviews.ts';
import { jobTitle } from '../records/titles.ts';

/** The public profile of a pro. */
export const toProProfile = (pro: Pro) => ({
  first_name: pro.first_name,
  gender: pro.gender,
  profile_picture: getPictureUrl(pro),
  profile_url: getProfileUrl(pro),
  average_rating: pro.rating,
  reviews_count: pro.reviews,
  orders_delivered_count: pro.sessions,
});

/**
 * The job title depends on both the service and the pro's gender. The day passed for the reviews
 * is the current one in the pro's country.
 */
export const toBookedPro = (pro: Pro, universe: UniverseReference): Multilingual<BookedPro> => ({
  ...toProProfile(pro),
  public_id: pro.public_id,
  universe_title: jobTitle(universe, pro.gender),
  reviews: reviewsOf(pro, universe, today(pro.country)),
});
