import { translate } from '@tolvik/common/texts/translate';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { nps } from '@/data/endpoints/nps';
import { useBoolean } from '@/data/hooks/useBoolean';
import { useLatestCallback } from '@/data/hooks/useLatestCallback';
import { tryOrReport } from '@/integrations/tryOrReport';
import { RadioButtons } from '@/ui/choices/RadioButtons';
import { Textarea } from '@/ui/inputs/Input';
import { Modal } from '@/ui/modals/Modal';
import { Text } from '@/ui/typography/Text';
import { isSurveyDue } from './isSurveyDue';
import { ThankYouPicture } from './ThankYouPicture';

const t = translate('screens.home.nps');

const SCORES = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10] as const;

const styles = StyleSheet.create({
  body: { margin: 20 },
  centered: { alignItems: 'center' },
  ends: { flexDirection: 'row', justifyContent: 'space-between', gap: 10, marginTop: 5 },
  end: { flexShrink: 1 },
});

type Step1Props = { score: number; setScore: (score: number) => void };

const Step1 = ({ score, setScore }: Step1Props) => (
  <View>
    <RadioButtons<number> options={SCORES} selected={score} onSelect={setScore} />
    <View style={styles.ends}>
      <Text.SM style={styles.end}>{t('.opening.left_text')}</Text.SM>
      <Text.SM style={styles.end}>{t('.opening.right_text')}</Text.SM>
    </View>
  </View>
);

type Step2Props = { comment?: string; setComment: (comment: string) => void };

const Step2 = ({ comment, setComment }: Step2Props) => (
  <Textarea
    name="feedback"
    value={comment}
    onChangeText={setComment}
    placeholder={t('.feedback.placeholder')}
  />
);

/** A monthly survey: the customer rates the app, then explains the score. */
export function NpsModal() {
  const { value: isOpen, setTrue: open, setFalse: close } = useBoolean(false);
  const [step, setStep] = useState<1 | 2 | 3>(1);
  const [score, setScore] = useState(0);
  const [comment, setComment] = useState<string>();

  useEffect(() => {
    tryOrReport(async () => {
      if (await isSurveyDue()) open();
    });
  }, [open]);

  const send = () => {
    setStep(3);
    tryOrReport(() => nps.create(score, comment));
  };

  const { title, body, button } = {
    1: {
      title: t('.opening.title'),
      body: <Step1 score={score} setScore={setScore} />,
      button: { children: t('base.next'), isDisabled: score === 0, onPress: () => setStep(2) },
    },
    2: {
      title: t('.feedback.title'),
      body: <Step2 comment={comment} setComment={setComment} />,
      button: { children: t('base.next'), onPress: send },
    },
    3: {
      title: t('.ending_title'),
      body: <ThankYouPicture />,
      button: { children: t('base.close'), onPress: close },
    },
  }[step];
  // One function for all steps: a button ignores a double press only if its `onPress` stays the same.
  const onPress = useLatestCallback(button.onPress);

  return (
    <Modal isOpen={isOpen} title={title} onClose={close} primaryButton={{ ...button, onPress }}>
      <View style={[styles.body, step === 3 && styles.centered]}>{body}</View>
    </Modal>
  );
}
