import type { ComponentType } from 'react';
import type { RouteName } from './params';
import type { SheetRouteName } from './screens';

export type ScreenName = RouteName | SheetRouteName;

/** Called when the route opens, so that the launch does not have to load the code of every screen. */
export type GetScreen = () => ComponentType;

/** The screens, sheets and tabs of a feature by route name. Each feature lists them in its `screens.ts`. */
export type FeatureScreens = Partial<Record<ScreenName, GetScreen>>;
