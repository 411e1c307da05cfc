import { registerErrorNotifier } from '@tolvik/common/errorNotifier';
import { registerRootComponent } from 'expo';
import { Root } from '@/app/App';
import { errorReporter } from '@/integrations/errorReporter';

registerErrorNotifier(errorReporter);
registerRootComponent(Root);
