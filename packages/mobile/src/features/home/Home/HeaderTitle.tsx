import { translate } from '@tolvik/common/texts/translate';
import { Text } from '@/ui/typography/Text';
import { Title } from '@/ui/typography/Title';

const t = translate('screens.home.header_title');

export function HeaderTitle({ firstname }: { firstname?: string }) {
  return (
    <>
      {firstname ? (
        <Text.MD>
          {t('base.hello')} {firstname},
        </Text.MD>
      ) : null}
      <Title.LG role="heading">{t(firstname ? '.signed_in' : '.not_signed_in')}</Title.LG>
    </>
  );
}
