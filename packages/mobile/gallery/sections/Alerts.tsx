import { View } from 'react-native';
import { ApiError } from '@/core/http/ApiError';
import { Alert } from '@/ui/alerts/Alert';
import { TYPES } from '@/ui/alerts/alertTypes';
import { Text } from '@/ui/typography/Text';

const LONG_TEXT =
  'Votre professionnelle a bien été prévenue : elle vous écrira **avant 18 h** pour convenir du lieu de rendez-vous et du matériel à préparer.';

const refusal = new ApiError(
  'Refusé',
  422,
  { email: ["L'adresse e-mail est déjà utilisée"], phone: ['Le numéro de téléphone est trop court'] },
  null,
);

export const Alerts = () => (
  <View style={{ gap: 15 }}>
    {Object.values(TYPES).map((type) => (
      <View key={type} style={{ gap: 15 }}>
        <Alert type={type} content="Votre réservation est confirmée." />
        <Alert type={type} title="À savoir avant votre rendez-vous" content={LONG_TEXT} isClosable />
        <Alert type={type} content={refusal} centered hasIcon={false} />
      </View>
    ))}
    <Alert type="info" content={<Text.SM>Un contenu que l’écran dessine lui-même</Text.SM>} />
  </View>
);
