import type { Country } from '@tolvik/common/country';

export type Street = {
  country: Country;
  street: string;
  city: string;
  zipCode: string;
  lat: number;
  lng: number;
  /** A place without a street address: the search finds it, but it can't be booked for. */
  isPlace?: boolean;
};

const street = (
  country: Country,
  [street, city, zipCode]: [string, string, string],
  [lat, lng]: [number, number],
): Street => ({ country, street, city, zipCode, lat, lng });

/**
 * The first suggestions of the address search: at least one in each price zone, and one where no pro works. It finds any
 * other street in Paris or London.
 */
export const STREETS: Street[] = [
  street('FR', ['Rue de Rivoli', 'Paris', '75001'], [48.8559, 2.3601]),
  street('FR', ['Rue des Martyrs', 'Paris', '75009'], [48.8778, 2.3396]),
  street('FR', ['Rue Oberkampf', 'Paris', '75011'], [48.8649, 2.3767]),
  street('FR', ['Rue de la Convention', 'Paris', '75015'], [48.8378, 2.2965]),
  street('FR', ['Rue Mouffetard', 'Paris', '75005'], [48.8427, 2.3497]),
  street('FR', ['Boulevard Saint-Germain', 'Paris', '75006'], [48.8531, 2.3363]),
  street('FR', ['Avenue des Champs-Élysées', 'Paris', '75008'], [48.8698, 2.3076]),
  street('FR', ['Avenue Jean Jaurès', 'Paris', '75019'], [48.8856, 2.3826]),
  street('FR', ['Avenue Charles de Gaulle', 'Neuilly-sur-Seine', '92200'], [48.8841, 2.2688]),
  street('FR', ['Rue de la République', 'Montreuil', '93100'], [48.8562, 2.4321]),
  street('FR', ['Rue de la Paroisse', 'Versailles', '78000'], [48.8066, 2.1335]),
  street('FR', ['Rue de la République', 'Lyon', '69002'], [45.7614, 4.8357]),
  street('FR', ['Rue Sainte-Catherine', 'Bordeaux', '33000'], [44.8378, -0.5741]),
  street('FR', ['La Canebière', 'Marseille', '13001'], [43.2971, 5.3794]),
  street('FR', ['Quai des Français Libres', 'Île-de-Sein', '29990'], [48.0378, -4.8496]),
  { ...street('FR', ['Tour Eiffel', 'Paris', '75007'], [48.8584, 2.2945]), isPlace: true },
  street('GB', ['Marylebone High Street', 'London', 'W1U 4PQ'], [51.5195, -0.1515]),
  street('GB', ["King's Road", 'London', 'SW3 4RP'], [51.4886, -0.1676]),
  street('GB', ['Upper Street', 'London', 'N1 0NY'], [51.5386, -0.1028]),
  street('GB', ['Brick Lane', 'London', 'E1 6QL'], [51.5219, -0.0717]),
  street('GB', ['Baker Street', 'London', 'NW1 6XE'], [51.5237, -0.1585]),
  street('GB', ['Oxford Street', 'London', 'W1D 1BS'], [51.5163, -0.1311]),
  street('GB', ['Portobello Road', 'London', 'W11 1LU'], [51.5171, -0.2055]),
  street('GB', ['High Street', 'Bromley', 'BR1 1EA'], [51.4036, 0.0146]),
  street('GB', ['Deansgate', 'Manchester', 'M3 2BW'], [53.4816, -2.2488]),
  street('GB', ['Park Street', 'Bristol', 'BS1 5PF'], [51.4552, -2.6031]),
  street('GB', ['Commercial Street', 'Lerwick', 'ZE1 0AB'], [60.1541, -1.1432]),
];
