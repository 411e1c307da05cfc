/*
 * Shows one wellness service in a sheet and leaves out the optional parts that have no data. What
 * it displays comes from the route params that PrestationRow sets when it navigates here, so this
 * component reads nothing from the store. The footer button and the sheet's own close action both
 * go through closeThen, and the button also hands it the basket change.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { getFormattedPrestationDuration, isPrestationWithKind } from '@tolvik/common/catalogue/prestationRow';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet } from 'react-native';
import type { MainNavigatorParams } from '@/navigation/params';
import { useCloseThen } from '@/navigation/useCloseThen';
import { Button } from '@/ui/buttons/Button';
import { HtmlText, htmlViewStyle } from '@/ui/html/HtmlText';
import { BottomWrapper } from '@/ui/layout/BottomWrapper';
import { Text } from '@/ui/typography/Text';
import { Title } from '@/ui/typography/Title';
import { DescriptionBlock } from '../DescriptionBlock';
import { DetailsSheet } from '../DetailsSheet';
import { WellnessPrestationPrice } from '../shared/prices/WellnessPrestationPrice';
import { Questions } from '../shared/Questions';
import { Highlights } from './Highlights';

const t = translate('components.prestation_details');

const PANEL_PADDING = { paddingTop: 20, paddingHorizontal: 20, paddingBottom: 20 };

const styles = StyleSheet.create({
  title: { marginBottom: 15 },
  block: { marginBottom: 20 },
  questions: { marginTop: 10 },
});

/** The details of a wellness service, with a button that adds it to the basket. */
export function PrestationDetailsModal() {
  // The route name ties the params to their type in MainNavigatorParams. A new param has to be
  // added there and in showDetails of PrestationRow, which fills them.
  const { params } = useRoute<RouteProp<MainNavigatorParams, 'PrestationDetailsModal'>>();
  const closeThen = useCloseThen();
  // These values are a snapshot from the moment the row opened the sheet. Nothing here updates
  // isChecked or price after a basket change, so the button closes the sheet instead of switching
  // its own text.
  const { prestation, price, isChecked, addOrRemovePrestation } = params;
  // Without a description, all four values are undefined and their blocks disappear. This title is
  // the heading inside the sheet, while prestation.title is the sheet's label.
  const { title, included, questions, massage_warning } = prestation.description ?? {};
  const duration = getFormattedPrestationDuration(prestation);

  // The basket change is passed as a callback instead of being made at once, so closeThen decides
  // when it runs. It sends the service's own reference, never that of a duration, which is why the
  // footer has no button when isPrestationWithKind is true.
  const addOrRemove = () => closeThen(() => addOrRemovePrestation(prestation.reference, prestation.bonus));

  return (
    <DetailsSheet
      onClose={() => closeThen()}
      picture={prestation.image_url ? { uri: prestation.image_url } : undefined}
      label={prestation.title}
      pictureHeight={238}
      overlap={30}
      padding={PANEL_PADDING}
      footer={
        // A service with several durations has no button here: the list asks for the duration.
        isPrestationWithKind(prestation) ? null : (
          <BottomWrapper>
            <Button
              size="lg"
              hasFullWidth
              variant={isChecked ? 'secondary' : 'primary'}
              onPress={addOrRemove}
            >
              {t(isChecked ? '.remove_button' : '.add_button')}
            </Button>
          </BottomWrapper>
        )
      }
    >
      {title ? (
        <Title.LG role="heading" style={styles.title}>
          {title}
        </Title.LG>
      ) : null}
      <Highlights prestation={prestation} />
      {price ? (
        <DescriptionBlock
          iconName="credit-card"
          style={styles.block}
          label={
            <WellnessPrestationPrice
              priceStandard={price.standard}
              priceReduced={price.reduced}
              priceMembership={price.membership}
              priceMembershipReduced={price.membershipReduced}
              isRange={params.isRangePrice}
              hasOrWantsMembership={params.hasOrWantsMembership}
              reducedPriceText={Title.SM}
              standardPriceText={Title.SM}
            />
          }
        />
      ) : null}
      {duration ? <DescriptionBlock iconName="clock-filled" label={duration} style={styles.block} /> : null}
      {included ? (
        <DescriptionBlock iconName="tools" label={t('.included')} style={styles.block}>
          <Text>{included}</Text>
        </DescriptionBlock>
      ) : null}
      {questions ? (
        <>
          <Title.LG role="heading" style={styles.questions}>
            {t('.info_title')}
          </Title.LG>
          <Questions questions={questions} titleFontWeight="regular" />
        </>
      ) : null}
      {massage_warning ? <HtmlText html={massage_warning} tagStyles={htmlViewStyle} /> : null}
    </DetailsSheet>
  );
}
