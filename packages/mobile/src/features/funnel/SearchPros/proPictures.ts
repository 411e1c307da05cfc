/*
 * Maps a gender and a number from 1 to 4 to the picture of a pro.
 */
import man1 from '@tolvik/common/assets/images/pros/man-1.png';
import man2 from '@tolvik/common/assets/images/pros/man-2.png';
import man3 from '@tolvik/common/assets/images/pros/man-3.png';
import man4 from '@tolvik/common/assets/images/pros/man-4.png';
import woman1 from '@tolvik/common/assets/images/pros/woman-1.png';
import woman2 from '@tolvik/common/assets/images/pros/woman-2.png';
import woman3 from '@tolvik/common/assets/images/pros/woman-3.png';
import woman4 from '@tolvik/common/assets/images/pros/woman-4.png';

/**
 * Both genders have the same four numbers, so a pin's `type` finds a picture whichever gender is
 * chosen.
 */
export const proPictures = {
  man: { 1: man1, 2: man2, 3: man3, 4: man4 },
  woman: { 1: woman1, 2: woman2, 3: woman3, 4: woman4 },
};
