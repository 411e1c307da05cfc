import { createNavigationContainerRef } from '@react-navigation/native';
import type { MainNavigatorParams } from './params';

export const navigationRef = createNavigationContainerRef<MainNavigatorParams>();
