import gradientBg from '@tolvik/common/assets/images/gradients/background.png';
import gradientHome from '@tolvik/common/assets/images/gradients/home.png';
import gradientLoader from '@tolvik/common/assets/images/gradients/loader.jpg';
import clubHeader from '@tolvik/common/assets/images/membership/club-header.jpg';
import getMatched from './assets/get-matched.png';
import pushNotifications from './assets/push-notifications.png';
import tolvikPicture from './assets/tolvik.png';
import { commonImages } from './commonImages';

/** All bundled pictures, except those of the catalogue. */
export const images = {
  ...commonImages,
  bookingProDetails: { getMatched },
  pushNotifications,
  tolvikPicture,
  clubHeader,
  gradientBg,
  gradientHome,
  gradientLoader,
} as const;
