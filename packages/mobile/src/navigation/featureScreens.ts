import type { ComponentType } from 'react';
import type { MainNavigatorParams, MainStackRouteName, MainTabsParams } from './params';

export type SheetRouteName = Exclude<keyof MainNavigatorParams, 'MainStack'>;
export type ScreenName = MainStackRouteName | SheetRouteName | keyof MainTabsParams;

/** Asked for when its route opens: the launch does not wait for the code of every screen. */
export type GetScreen = () => ComponentType;

/** The screens, sheets and tabs that a feature names in its `screens.ts`, by their routes. */
export type FeatureScreens = Partial<Record<ScreenName, GetScreen>>;
