import { PixelRatio } from 'react-native';
import { fetchFromCloudImage, fetchFromPrismic } from './imageUrls';

afterEach(() => jest.restoreAllMocks());

it.each([
  [80, 3, 240],
  [58, 2.625, 152],
  [91, 1.5, 137],
])('requests %d points in the pixels of the phone', (points, ratio, pixels) => {
  jest.spyOn(PixelRatio, 'get').mockReturnValue(ratio);
  const address = fetchFromPrismic({ url: 'https://cms.test/a.png', width: points, height: points });
  expect(address).toContain(`&w=${pixels}&h=${pixels}&`);
});

it('keeps the query of a picture URL for the CDN, and replaces it for the CMS', () => {
  jest.spyOn(PixelRatio, 'get').mockReturnValue(1);
  const picture = { url: 'https://cms.test/a.png?auto=format&rect=0,0,6,4', width: 600, height: 400 };
  expect(fetchFromCloudImage({ ...picture, token: 'account' })).toBe(
    'http://account.localhost:4000/v7/https://cms.test/a.png?auto=format&rect=0,0,6,4?func=crop&w=600&h=400',
  );
  expect(fetchFromPrismic(picture)).toBe(
    'https://cms.test/a.png?fit=crop&w=600&h=400&auto=compress,format&lossless=true',
  );
});
