import { type Text, text } from '../http/text.ts';

/** The public web pages that the app opens, by the last part of their URL. */
export const PAGES: Record<string, { title: Text; paragraphs: Text[] }> = {
  terms: {
    title: text('Conditions générales d’utilisation', 'Terms of service'),
    paragraphs: [
      text(
        'Tolvik met en relation des particuliers et des professionnels indépendants.',
        'Tolvik puts private individuals in touch with independent professionals.',
      ),
    ],
  },
  'terms-wellness': {
    title: text('Conditions des services de bien-être', 'Terms of the wellness services'),
    paragraphs: [
      text(
        'Une prestation de bien-être ne remplace pas un acte médical.',
        'A wellness service does not replace medical care.',
      ),
    ],
  },
  'terms-care': {
    title: text('Conditions du ménage et de la garde d’enfants', 'Terms of cleaning and childcare'),
    paragraphs: [
      text(
        'La durée réservée est due, même si le travail est terminé plus tôt.',
        'The booked time is due, even when the work is done earlier.',
      ),
    ],
  },
  privacy: {
    title: text('Politique de confidentialité', 'Privacy policy'),
    paragraphs: [
      text(
        'Vos données servent à organiser vos rendez-vous, et à rien d’autre.',
        'Your data serves to arrange your appointments, and nothing else.',
      ),
    ],
  },
  'gift-card': {
    title: text('Offrir une carte cadeau', 'Give a gift card'),
    paragraphs: [text('La carte vaut pour toutes les prestations.', 'The card is good for every service.')],
  },
  'cleaning-charter': {
    title: text('Charte du ménage', 'Cleaning charter'),
    paragraphs: [
      text(
        'Préparez les produits, dégagez le sol et indiquez vos priorités.',
        'Have the products ready, clear the floor and say what matters most.',
      ),
    ],
  },
  'childcare-meeting': {
    title: text('Prendre rendez-vous', 'Book a meeting'),
    paragraphs: [
      text(
        'Ici, vous choisissez quand nous vous présentons la garde d’enfants régulière.',
        'This is where you choose when we tell you more about regular childcare.',
      ),
    ],
  },
  'nanny-survey': {
    title: text('Trouver une nounou', 'Find a nanny'),
    paragraphs: [
      text(
        'Ici, vous décrivez la nounou que vous cherchez.',
        'This is where you describe the nanny that you are looking for.',
      ),
    ],
  },
  booking: {
    title: text('Votre réservation', 'Your booking'),
    paragraphs: [
      text(
        'Ici, vous réglez un paiement refusé ou répondez à une modification.',
        'This is where you settle a declined payment or answer a change.',
      ),
    ],
  },
};
