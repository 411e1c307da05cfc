import { PixelRatio } from 'react-native';
import { buildConfig } from '@/data/config/buildConfig';

/** The stored picture, and the size at which it is wanted. */
type Picture = { url: string; width: number; height: number };
/** Names our account at the image CDN. The server's configuration holds it. */
type WithToken = { token: string };

const toDevicePixels = ({ url, width, height }: Picture): Picture => ({
  url,
  width: Math.round(width * PixelRatio.get()),
  height: Math.round(height * PixelRatio.get()),
});

/** The CDN takes the address of the picture as it is, with its own query. */
export const buildCloudImageUrl = ({ token, url, width, height }: Picture & WithToken) => {
  const cdn = buildConfig.IMAGE_CDN_URL.replace('://', `://${token}.`);
  return `${cdn}/v7/${url}?func=crop&w=${width}&h=${height}`;
};

/** The CMS puts a crop of its own on its addresses: ours takes its place. */
export const buildPrismicImageUrl = ({ url, width, height }: Picture) =>
  `${url.replace(/\?.*/s, '')}?fit=crop&w=${width}&h=${height}&auto=compress,format&lossless=true`;

/** A picture of the marketplace. Sizes are those of the layout. */
export const fetchFromCloudImage = ({ token, ...picture }: Picture & WithToken) =>
  buildCloudImageUrl({ token, ...toDevicePixels(picture) });

/** A picture of the CMS. Sizes are those of the layout. */
export const fetchFromPrismic = (picture: Picture) => buildPrismicImageUrl(toDevicePixels(picture));
