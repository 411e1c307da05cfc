import { Text } from '@/ui/typography/Text';

export const NavigationItemTitle = Text.MDBold;
