// First of all: loading the settings tells every module in which environment it runs.
import '@/data/config/buildConfig';
// Before anything reads the width of the window.
import '@/app/limitPageWidth';
import { registerErrorNotifier } from '@tolvik/common/errorNotifier';
import { registerRootComponent } from 'expo';
import * as SplashScreen from 'expo-splash-screen';
import { Root } from '@/app/App';
import { exposeAppOnWindow } from '@/app/exposeAppOnWindow';
import { errorReporter } from '@/integrations/errorReports/errorReporter';

registerErrorNotifier(errorReporter);
exposeAppOnWindow();
// Else it goes with the first view, when there is nothing to see yet.
SplashScreen.preventAutoHideAsync();
registerRootComponent(Root);
