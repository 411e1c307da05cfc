import { getProPicture, type PicturedPro } from '@tolvik/common/pros/getProPicture';
import { getCurrentConfig } from '@/data/store/slices/config';
import { useAppSelector } from '@/data/store/store';
import { CloudImage, type CloudImageProps } from './CloudImage';

type ProCloudImageProps = Omit<CloudImageProps, 'url' | 'fallbackUrl'> & { pro?: PicturedPro | null };

/** The pro's own picture, or the default one when there is none or it can't be loaded. */
export const ProCloudImage = ({ pro, ...image }: ProCloudImageProps) => {
  const defaultPictures = useAppSelector(getCurrentConfig)?.default_pro_profile_picture;
  return (
    <CloudImage
      {...image}
      url={getProPicture(pro, defaultPictures)}
      fallbackUrl={getProPicture({ gender: pro?.gender }, defaultPictures)}
    />
  );
};
