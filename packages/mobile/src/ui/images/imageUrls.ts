import { PixelRatio } from 'react-native';
import { buildConfig } from '@/core/config/buildConfig';

/** The URL of the original picture, and the size to request. */
type Picture = { url: string; width: number; height: number };
/** Identifies our account at the image CDN. Comes from the server's configuration. */
type WithToken = { token: string };

const toDevicePixels = ({ url, width, height }: Picture): Picture => ({
  url,
  width: Math.round(width * PixelRatio.get()),
  height: Math.round(height * PixelRatio.get()),
});

/** The CDN expects the URL of the picture unencoded, including its query. */
export const buildCloudImageUrl = ({ token, url, width, height }: Picture & WithToken) => {
  const cdn = buildConfig.IMAGE_CDN_URL.replace('://', `://${token}.`);
  return `${cdn}/v7/${url}?func=crop&w=${width}&h=${height}`;
};

/** The CMS sends URLs with a crop in the query. Our query replaces it. */
export const buildPrismicImageUrl = ({ url, width, height }: Picture) =>
  `${url.replace(/\?.*/s, '')}?fit=crop&w=${width}&h=${height}&auto=compress,format&lossless=true`;

/** The URL of a picture of the marketplace. `width` and `height` are in points. */
export const fetchFromCloudImage = ({ token, ...picture }: Picture & WithToken) =>
  buildCloudImageUrl({ token, ...toDevicePixels(picture) });

/** The URL of a picture of the CMS. `width` and `height` are in points. */
export const fetchFromPrismic = (picture: Picture) => buildPrismicImageUrl(toDevicePixels(picture));
