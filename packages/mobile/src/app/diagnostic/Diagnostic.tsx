import { useEffect, useState } from 'react';
import { Platform, View } from 'react-native';
import { appVersion } from '@/core/config/device';
import { deviceModel, deviceOsVersion } from '@/core/config/deviceModel';
import { firebase } from '@/integrations/firebase/firebase';
import { logDiagnostic } from '@/integrations/messenger/messengerEvents';
import { getOneSignalDiagnostics } from '@/integrations/push/pushService';
import { tryOrReport } from '@/integrations/tryOrReport';
import { useMainStackNavigation } from '@/navigation/hooks';
import { Button } from '@/ui/buttons/Button';
import { Text } from '@/ui/typography/Text';

type PushState = Awaited<ReturnType<typeof getOneSignalDiagnostics>>;

/** Shows our support why a customer receives no push notifications. In English only: it is hidden from customers. */
export function Diagnostic() {
  const navigation = useMainStackNavigation();
  const [messagingToken, setMessagingToken] = useState('');
  const [pushState, setPushState] = useState<PushState>();
  const [isSending, setIsSending] = useState(false);

  useEffect(() => {
    tryOrReport(firebase.getMessagingToken).then((token = '') => setMessagingToken(token));
    tryOrReport(getOneSignalDiagnostics).then(setPushState);
  }, []);

  if (!pushState) return <Text>Loading...</Text>;

  const send = () => {
    setIsSending(true);
    logDiagnostic({
      appVersion,
      deviceOs: Platform.OS,
      deviceOsVersion,
      deviceModel,
      intercomToken: messagingToken,
      ...pushState,
    });
    navigation.goBack();
  };

  return (
    <View style={{ paddingHorizontal: 20, paddingTop: 10, gap: 10 }}>
      <Text selectable>Intercom notifications token: {messagingToken}</Text>
      <Text selectable>OneSignal state: {JSON.stringify(pushState)}</Text>
      <Button size="lg" isLoading={isSending} onPress={send}>
        Send to intercom
      </Button>
    </View>
  );
}
