import { exporter } from '../../conventions/exporter';
import { account } from './handlers/account';
import { session } from './handlers/session';
import { initialState } from './state';

export const reducer = exporter(initialState, { ...session, ...account });
