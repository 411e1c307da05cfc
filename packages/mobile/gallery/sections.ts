import type { ComponentType } from 'react';
import { Addresses } from './sections/Addresses';
import { Alerts } from './sections/Alerts';
import { Buttons } from './sections/Buttons';
import { ChildcareBaskets } from './sections/baskets/ChildcareBaskets';
import { CleaningBaskets } from './sections/baskets/CleaningBaskets';
import { MembershipCards } from './sections/baskets/MembershipCards';
import { WellnessBaskets } from './sections/baskets/WellnessBaskets';
import { Calendars } from './sections/Calendars';
import { Cards } from './sections/Cards';
import { Choices } from './sections/Choices';
import { Colors } from './sections/Colors';
import { Dialogs } from './sections/Dialogs';
import { Icons } from './sections/Icons';
import { Inputs } from './sections/Inputs';
import { Layouts } from './sections/Layouts';
import { Payments } from './sections/Payments';
import { Pictures } from './sections/Pictures';
import { Sheets } from './sections/Sheets';
import { Typography } from './sections/Typography';

/** One section for each family of components. Related sections have names with the same first word. */
export const sections: Record<string, ComponentType> = {
  colors: Colors,
  typography: Typography,
  inputs: Inputs,
  calendars: Calendars,
  addresses: Addresses,
  choices: Choices,
  cards: Cards,
  layouts: Layouts,
  icons: Icons,
  buttons: Buttons,
  pictures: Pictures,
  alerts: Alerts,
  dialogs: Dialogs,
  sheets: Sheets,
  payments: Payments,
  'baskets-cleaning': CleaningBaskets,
  'baskets-wellness': WellnessBaskets,
  'baskets-childcare': ChildcareBaskets,
  'baskets-club': MembershipCards,
};
