import { requireOptionalNativeModule } from 'expo';

type AppIconBadge = { setCount: (count: number) => void };

/** Only iOS has it: Android counts the notifications of an app by itself. */
const badge = requireOptionalNativeModule<AppIconBadge>('AppIconBadge');

/** The number on the icon of the app. */
export const setAppIconBadge = (count: number) => badge?.setCount(count);
