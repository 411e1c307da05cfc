import { translate } from '@tolvik/common/texts/translate';
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { nps } from '@/data/endpoints/nps';
import { useBoolean } from '@/data/hooks/useBoolean';
import { useLatestCallback } from '@/data/hooks/useLatestCallback';
import { tryOrReport } from '@/integrations/tryOrReport';
import { Modal } from '@/ui/modals/Modal';
import { isSurveyDue } from './isSurveyDue';
import { Step1 } from './Step1';
import { Step2 } from './Step2';

const t = translate('base');

const styles = StyleSheet.create({ body: { margin: 20 }, centered: { alignItems: 'center' } });

type NpsModalProps = {
  surveyTitle: string;
  commentTitle: string;
  endingTitle: string;
  placeholder: string;
  leftText: string;
  rightText: string;
  icon: ReactNode;
};

/** A monthly survey: the customer rates the app, then explains the score. */
export function NpsModal(props: NpsModalProps) {
  const { surveyTitle, commentTitle, endingTitle, placeholder, leftText, rightText, icon } = props;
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
      title: surveyTitle,
      body: <Step1 score={score} setScore={setScore} leftText={leftText} rightText={rightText} />,
      button: {
        children: t('.next'),
        isDisabled: score === 0,
        onPress: () => setStep(2),
      },
    },
    2: {
      title: commentTitle,
      body: <Step2 comment={comment} setComment={setComment} placeholder={placeholder} />,
      button: { children: t('.next'), onPress: send },
    },
    3: {
      title: endingTitle,
      body: icon,
      button: { children: t('.close'), onPress: close },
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
