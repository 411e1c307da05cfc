// First of all: loading the settings tells every module in which environment it runs.
import '@/data/config/buildConfig';
import { registerErrorNotifier } from '@tolvik/common/errorNotifier';
import { registerRootComponent } from 'expo';
import { Root } from '@/app/App';
import { errorReporter } from '@/integrations/errorReporter';

registerErrorNotifier(errorReporter);
registerRootComponent(Root);
