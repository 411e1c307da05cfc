import { requireOptionalNativeModule } from 'expo';

type AppIconBadge = { setCount: (count: number) => void };

/** Only available on iOS: Android counts the notifications of an app itself. */
const badge = requireOptionalNativeModule<AppIconBadge>('AppIconBadge');

export const setAppIconBadge = (count: number) => badge?.setCount(count);
