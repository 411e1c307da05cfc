/*
 * Describes one type of cleaning, which the route names by its reference. The reference selects
 * the picture, its label and the title; the rooms and their tasks come from the shared
 * `cleaningConditions` and are the same for any reference. The extras and the questions after them
 * are fixed texts.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { cleaningConditions } from '@tolvik/common/catalogue/cleaningConditions';
import { translate, translateUnchecked } from '@tolvik/common/texts/translate';
import { StyleSheet } from 'react-native';
import type { MainNavigatorParams } from '@/navigation/params';
import { useCloseThen } from '@/navigation/useCloseThen';
import { Faq } from '@/ui/cards/Faq';
import { translateQuestions } from '@/ui/cards/translateQuestions';
import { catalog } from '@/ui/images/catalog';
import { Text } from '@/ui/typography/Text';
import { Title } from '@/ui/typography/Title';
import { DescriptionBlock } from '../DescriptionBlock';
import { DetailsSheet } from '../DetailsSheet';

/**
 * Kept apart from `t` because `translateUnchecked` needs the scope itself, along with a key that
 * is known only at run time.
 */
const SCOPE = 'screens.cleaning_prestation_details';
const t = translate(SCOPE);

const PANEL_PADDING = { paddingTop: 30, paddingHorizontal: 20, paddingBottom: 40 };
/**
 * `as const` keeps the exact keys in the type; without it they would widen to `string`.
 */
const QUESTIONS = ['faq.questions.equipment', 'faq.questions.products'] as const;

const styles = StyleSheet.create({
  text: { marginTop: 10 },
  block: { marginTop: 20 },
  task: { marginBottom: 5 },
  section: { marginTop: 30 },
});

/** Lists what a cleaning includes, room by room. No screen opens this modal at the moment. */
export function CleaningPrestationDetailsModal() {
  const { params } = useRoute<RouteProp<MainNavigatorParams, 'CleaningPrestationDetails'>>();
  // `onClose` wraps this in an arrow function, so that no argument of the close event is taken for
  // something to do after closing.
  const closeThen = useCloseThen();
  // A reference `x` needs a picture `x_rectangle` in the catalog and a text `x` under both
  // `.label` and `.title`. The two texts are looked up unchecked, so the compiler does not report
  // a missing one.
  const reference = params.cleaningPrestationReference;
  // Room and task names serve both as React keys and as parts of text keys, so a room must be
  // unique in the list and a task unique in its room. Ironing and products are written out by
  // hand: a change in the offered options does not reach them.
  return (
    <DetailsSheet
      onClose={() => closeThen()}
      picture={catalog.categories[`${reference}_rectangle`]}
      label={translateUnchecked(`${SCOPE}.label`, reference)}
      pictureHeight={280}
      overlap={60}
      padding={PANEL_PADDING}
    >
      <Title role="heading">{translateUnchecked(`${SCOPE}.title`, reference)}</Title>
      <Text style={styles.text}>{t('.infos')}</Text>
      {cleaningConditions.map(({ room, iconName, conditions }) => (
        <DescriptionBlock
          key={room}
          iconName={iconName}
          label={t(`.categories.${room}.title`)}
          style={styles.block}
        >
          {conditions.map((task) => (
            <Text key={task} style={styles.task}>
              {translateUnchecked(`${SCOPE}.categories.${room}.list`, task)}
            </Text>
          ))}
        </DescriptionBlock>
      ))}
      <Title role="heading" style={styles.section}>
        {t('.options.title')}
      </Title>
      <Text style={styles.text}>{t('.options.infos')}</Text>
      <DescriptionBlock iconName="ironing" label={t('.options.ironing')} style={styles.block} />
      <DescriptionBlock iconName="product" label={t('.options.products')} style={styles.block} />
      <Faq title={t('.faq.title')} questions={translateQuestions(t, QUESTIONS)} style={styles.section} />
    </DetailsSheet>
  );
}
