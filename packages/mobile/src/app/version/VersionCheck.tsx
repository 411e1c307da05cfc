import { translate } from '@tolvik/common/texts/translate';
import { useEffect } from 'react';
import { appVersion } from '@/core/config/device';
import { isDev } from '@/core/config/environment';
import { versionSelector } from '@/data/store/slices/config';
import { useAppSelector } from '@/data/store/store';
import { openCustomerApplicationStore } from '@/integrations/rating/storeLinks';
import { Modal } from '@/ui/modals/Modal';
import { ModalContent } from '@/ui/modals/ModalContent';
import { useModalObject } from '@/ui/modals/useModalObject';
import { Text } from '@/ui/typography/Text';
import { isOlderVersion } from './isOlderVersion';

const t = translate('modals.version_check');

/** Asks for an update each time a newly fetched configuration says that this version of the app is too old. */
export function VersionCheck() {
  const version = useAppSelector(versionSelector);
  const { isOpen, open, close } = useModalObject();

  useEffect(() => {
    if (version && !isDev() && isOlderVersion(appVersion, version.minimum)) open();
  }, [version, open]);

  const closeUnlessStrict = version?.strict ? undefined : close;
  return version && isOpen ? (
    <Modal
      title={t('.title')}
      isOpen
      onClose={closeUnlessStrict}
      primaryButton={{ children: t('.update'), onPress: () => openCustomerApplicationStore() }}
      secondaryButton={closeUnlessStrict && { children: t('.skip'), onPress: closeUnlessStrict }}
    >
      <ModalContent>
        <Text>{version.message}</Text>
      </ModalContent>
    </Modal>
  ) : null;
}
