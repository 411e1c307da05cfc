import massage30Min from '@tolvik/common/assets/images/catalog/30min.jpg';
import massage60Min from '@tolvik/common/assets/images/catalog/60min.jpg';
import massage90Min from '@tolvik/common/assets/images/catalog/90min.jpg';
import armsAndLegsMan from '@tolvik/common/assets/images/catalog/arms_and_legs_man.jpg';
import artificialNails from '@tolvik/common/assets/images/catalog/artificial_nails.jpg';
import atHomeCoaching from '@tolvik/common/assets/images/catalog/at_home_coaching_60min.jpg';
import body from '@tolvik/common/assets/images/catalog/body.jpg';
import bodyMan from '@tolvik/common/assets/images/catalog/body_man.jpg';
import child from '@tolvik/common/assets/images/catalog/child.jpg';
import deepHouseCleaning from '@tolvik/common/assets/images/catalog/deep_house_cleaning.jpg';
import endOfTenancyCleaning from '@tolvik/common/assets/images/catalog/end_of_tenancy_cleaning.jpg';
import eyeBeauty from '@tolvik/common/assets/images/catalog/eye_beauty.jpg';
import eyelashExtensions from '@tolvik/common/assets/images/catalog/eyelash_extensions.jpg';
import face from '@tolvik/common/assets/images/catalog/face.jpg';
import faceMan from '@tolvik/common/assets/images/catalog/face_man.jpg';
import feet from '@tolvik/common/assets/images/catalog/feet.jpg';
import hairRemovalMan from '@tolvik/common/assets/images/catalog/hair_removal_man.jpg';
import hairRemovalPackages from '@tolvik/common/assets/images/catalog/hair_removal_packages.jpg';
import hands from '@tolvik/common/assets/images/catalog/hands.jpg';
import lashInfills from '@tolvik/common/assets/images/catalog/lash_infills.jpg';
import legs from '@tolvik/common/assets/images/catalog/legs.jpg';
import makeup from '@tolvik/common/assets/images/catalog/makeup.jpg';
import makeupLesson from '@tolvik/common/assets/images/catalog/makeup_lesson.jpg';
import man from '@tolvik/common/assets/images/catalog/man.jpg';
import massageMan from '@tolvik/common/assets/images/catalog/massage_man.jpg';
import massageWoman from '@tolvik/common/assets/images/catalog/massage_woman.jpg';
import recurringHouseCleaning from '@tolvik/common/assets/images/catalog/recurring_house_cleaning.jpg';
import recurringHouseCleaningRectangle from '@tolvik/common/assets/images/catalog/recurring_house_cleaning_rectangle.jpg';
import remoteCoaching40Min from '@tolvik/common/assets/images/catalog/remote_coaching_40min.jpg';
import remoteCoaching60Min from '@tolvik/common/assets/images/catalog/remote_coaching_60min.jpg';
import spotHouseCleaning from '@tolvik/common/assets/images/catalog/spot_house_cleaning.jpg';
import spotHouseCleaningRectangle from '@tolvik/common/assets/images/catalog/spot_house_cleaning_rectangle.jpg';
import woman from '@tolvik/common/assets/images/catalog/woman.jpg';
import type { ImageSourcePropType } from 'react-native';

/** A service that the server has added since this version of the app has no picture. */
type PicturesByReference = { [reference: string]: ImageSourcePropType | undefined };

const subcategories = {
  hands,
  feet,
  artificial_nails: artificialNails,
  arms_and_legs_man: armsAndLegsMan,
  body_man: bodyMan,
  face_man: faceMan,
  hair_removal_packages: hairRemovalPackages,
  legs,
  body,
  face,
  eyelash_extensions: eyelashExtensions,
  lash_infills: lashInfills,
  eye_beauty: eyeBeauty,
  makeup,
  makeup_lesson: makeupLesson,
  '30min': massage30Min,
  '60min': massage60Min,
  '90min': massage90Min,
} satisfies PicturesByReference;

const categories = {
  hair_removal: subcategories.body,
  bodycare: subcategories.hands,
  massage: subcategories['30min'],
  eyelashes_and_eyebrows: subcategories.eyelash_extensions,
  makeup: subcategories.makeup,
  hair_removal_man: hairRemovalMan,
  woman,
  man,
  child,
  massage_man: massageMan,
  massage_woman: massageWoman,
  at_home_coaching_60min: atHomeCoaching,
  remote_coaching_40min: remoteCoaching40Min,
  remote_coaching_60min: remoteCoaching60Min,
  deep_house_cleaning: deepHouseCleaning,
  end_of_tenancy_cleaning: endOfTenancyCleaning,
  recurring_house_cleaning: recurringHouseCleaning,
  spot_house_cleaning: spotHouseCleaning,
  recurring_house_cleaning_rectangle: recurringHouseCleaningRectangle,
  spot_house_cleaning_rectangle: spotHouseCleaningRectangle,
} satisfies PicturesByReference;

/** The pictures of the catalogue, by the reference of the category or subcategory. */
export const catalog: { subcategories: PicturesByReference; categories: PicturesByReference } = {
  subcategories,
  categories,
};
