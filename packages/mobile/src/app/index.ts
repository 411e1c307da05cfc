// Must be the first import: it sets the environment, which other modules may read while they load.
import '@/core/config/buildConfig';
// Must run before any module reads the width of the window.
import '@/app/limitPageWidth';
import '@/app/enlargeText';
import { registerErrorNotifier } from '@tolvik/common/errorNotifier';
import { registerRootComponent } from 'expo';
import * as SplashScreen from 'expo-splash-screen';
import { Root } from '@/app/App';
import { exposeAppOnWindow } from '@/app/exposeAppOnWindow';
import { errorReporter } from '@/integrations/errorReports/errorReporter';

registerErrorNotifier(errorReporter);
exposeAppOnWindow();
// By default, the splash screen disappears with the first view, which is still empty.
SplashScreen.preventAutoHideAsync();
registerRootComponent(Root);
