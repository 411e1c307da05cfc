import type { Config } from '@tolvik/common/config';
import { getProPicture, type PicturedPro } from '@tolvik/common/pros/getProPicture';
import { CloudImage, type CloudImageProps } from './CloudImage';

type ProCloudImageProps = Omit<CloudImageProps, 'url' | 'fallbackUrl'> & {
  pro?: PicturedPro | null;
  defaultPictures: Config['default_pro_profile_picture'];
};

/** The pro's own picture, or the default one when there is none or it can't be loaded. */
export const ProCloudImage = ({ pro, defaultPictures, ...image }: ProCloudImageProps) => (
  <CloudImage
    {...image}
    url={getProPicture(pro, defaultPictures)}
    fallbackUrl={getProPicture({ gender: pro?.gender }, defaultPictures)}
  />
);
