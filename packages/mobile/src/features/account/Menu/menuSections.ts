import { isCountryFR } from '@tolvik/common/country';
import type { TextName } from '@tolvik/common/texts/TextKey';
import { hasPaidMembership, hasRecurrentMembership } from '@/data/session/membership';
import type { User } from '@/data/session/user';
import { intercomShowHelpCenter, intercomShowMessenger } from '@/integrations/messenger/messengerService';
import { openApplicationStoreForRating } from '@/integrations/rating/storeRating';
import { trackMembershipEvent } from '@/integrations/tracking/events/membership';
import type { MainStackNavigation } from '@/navigation/hooks';
import type { IconName } from '@/ui/icons/Icon';
import { openGiftCardsPotentialForm } from '../shared/websiteLinks';

type MenuContext = { user: User; isCleaningClubOpen: boolean };

type MenuEntry = {
  /** Key of the entry's title in the texts. */
  name: TextName<'screens.menu.items'>;
  iconName: IconName;
  open: (context: { user: User; navigation: MainStackNavigation }) => void;
  /** By default, all customers see the entry. */
  isVisible?: (context: MenuContext) => boolean;
};

const MENU: { name: TextName<'screens.menu.titles'>; entries: MenuEntry[] }[] = [
  {
    name: 'services',
    entries: [
      {
        name: 'membership_management',
        iconName: 'heart',
        isVisible: ({ user, isCleaningClubOpen }) =>
          hasPaidMembership(user) || (isCleaningClubOpen && hasRecurrentMembership(user)),
        open: ({ user, navigation }) => {
          trackMembershipEvent({ user, eventType: 'MembershipMenuClick', currentScreen: 'MyAccount' });
          navigation.navigate('MembershipManagement');
        },
      },
      {
        name: 'sponsorship',
        iconName: 'sponsorship-discount',
        isVisible: isCountryFR,
        open: ({ navigation }) => navigation.navigate('Sponsorship'),
      },
      { name: 'gift_card', iconName: 'gift', isVisible: isCountryFR, open: openGiftCardsPotentialForm },
    ],
  },
  {
    name: 'parameters',
    entries: [
      {
        name: 'payment_methods',
        iconName: 'credit-card',
        open: ({ navigation }) => navigation.navigate('PaymentMethods'),
      },
      {
        name: 'personal_information',
        iconName: 'account',
        open: ({ navigation }) => navigation.navigate('CustomerProfile'),
      },
      {
        name: 'administrative_documents',
        iconName: 'document-filled',
        isVisible: isCountryFR,
        open: ({ navigation }) => navigation.navigate('AdministrativeDocuments'),
      },
    ],
  },
  {
    name: 'help',
    entries: [
      { name: 'help_center', iconName: 'question-filled', open: ({ user }) => intercomShowHelpCenter(user) },
      { name: 'contact_us', iconName: 'contact', open: ({ user }) => intercomShowMessenger(user) },
      { name: 'rating', iconName: 'rating-full', open: openApplicationStoreForRating },
    ],
  },
];

/** The menu for this customer, without empty sections. */
export const getMenuSections = (context: MenuContext) =>
  MENU.map(({ name, entries }) => ({
    name,
    entries: entries.filter(({ isVisible }) => isVisible?.(context) ?? true),
  })).filter(({ entries }) => entries.length > 0);
