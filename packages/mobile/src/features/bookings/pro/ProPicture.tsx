/*
 * Draws the picture of a pro at a square size, and wraps it in a link if the pro has a web page to
 * open. The same label describes the picture in both cases, but sits on the link or on the image,
 * never on both.
 */
import type { ProAccount } from '@tolvik/common/pros/types';
import { translate } from '@tolvik/common/texts/translate';
import type { ImageProps } from 'react-native';
import { isWebPage, openWebPage } from '@/integrations/browser/openAddress';
import { Press } from '@/ui/buttons/Press';
import { ProCloudImage } from '@/ui/images/ProCloudImage';

const t = translate('components.pro_picture');

const PRO_PICTURE_DEFAULT_SIZE = 91;

type ProPictureProps = Pick<ImageProps, 'style'> & {
  firstName: string;
  gender: ProAccount['gender'];
  /** The pro's public page: a press on the picture opens it. */
  profileUrl?: string | null;
  profilePicture?: string | null;
  size?: number;
};

export function ProPicture({
  firstName,
  gender,
  profileUrl,
  profilePicture,
  size = PRO_PICTURE_DEFAULT_SIZE,
  style,
}: ProPictureProps) {
  const label = t('.photo_of', { firstName });
  // The result also tells TypeScript that profileUrl is a string in the press handler below. Null,
  // undefined or an address that isn't a web page gives a plain picture.
  const isLink = isWebPage(profileUrl);
  const picture = (
    <ProCloudImage
      pro={{ gender, profile_picture: profilePicture }}
      cloudImageWidth={size}
      cloudImageHeight={size}
      // A link already has this label.
      alt={isLink ? undefined : label}
      style={[{ width: size, height: size, borderRadius: 12 }, style]}
    />
  );
  if (!isLink) return picture;
  return (
    <Press role="link" aria-label={label} onPress={() => openWebPage(profileUrl)}>
      {picture}
    </Press>
  );
}
