import { useCallback, useRef, useState } from 'react';
import type { HostInstance } from 'react-native';
import { DocumentPath, inLanguage, useQueryDocument } from '@/core/cloud';
import { appGraphql, client } from '@/core/graphql';
import { useSending, useVisits } from '@/core/hooks';
import { goBack, useRouteParams } from '@/core/navigation';
import { updateUserInfo, useAppDispatch } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { showError, showFailure } from '@/core/toast';
import { useLogEvent } from '@/core/tracking';
import { useRefreshMe } from '@/core/user';
import { share } from '@/platform/share';
import { captureView } from '@/platform/view-capture';

type OptionId = string | number;

interface Challenges {
  coding_challenge: {
    enabled?: boolean;
    quiz?: {
      image_url?: string;
      question?: string;
      options?: { id: OptionId; value: string }[];
      correct_id?: OptionId;
    };
  };
}

const COMPLETE_CHALLENGE = appGraphql(`
  mutation completeChallenge($completed: Boolean!) {
    complete_challenge(completed: $completed) {
      status
      error_message
    }
  }
`);

/** The question as the configuration holds it. The screen closes when the challenge is switched off, and no other one. */
const useQuiz = () => {
  const { t, language } = useTranslation();
  const { data } = useQueryDocument<Challenges>(DocumentPath.configs_onboarding_challenges);
  const challenge = data.coding_challenge;
  const isOff = !!challenge && !challenge.enabled;
  const close = useCallback(() => {
    if (!isOff) return;
    showError(t('common.error'));
    goBack();
  }, [isOff, t]);
  useVisits(close);
  return isOff ? undefined : inLanguage(challenge?.quiz, language);
};

/** The question, the customer's one answer to it, and the picture for friends who may know. */
export const useChallenge = (onRightAnswer: () => void) => {
  const { t, tx } = useTranslation();
  const dispatch = useAppDispatch();
  const logEvent = useLogEvent();
  const refreshMe = useRefreshMe();
  const { from = 'HomeScreen' } = useRouteParams('SavingsChallengeScreen');
  const quiz = useQuiz();
  const question = quiz?.question ?? '';
  const [selected, setSelected] = useState<OptionId>();
  const [isRight, setIsRight] = useState<boolean>();
  const card = useRef<HostInstance>(null);

  const [submit, isSubmitting] = useSending(async () => {
    const completed = selected === quiz?.correct_id;
    try {
      const { data } = await client.mutate({ mutation: COMPLETE_CHALLENGE, variables: { completed } });
      const { status, error_message } = data?.complete_challenge ?? {};
      if (status !== 'success') return showError(tx(error_message || 'common.error'));
    } catch (error) {
      return showFailure(error);
    }
    logEvent('question_challenge_submit', { question, location: from, isCorrect: completed });
    if (completed) onRightAnswer();
    dispatch(updateUserInfo({ completed_challenge: completed }));
    setIsRight(completed);
    void refreshMe();
  });

  const [askFriends, isSharing] = useSending(async () => {
    logEvent('question_challenge_share', { question });
    try {
      const file = await captureView(card, { format: 'png', quality: 0.8 });
      await share({ title: '#mavelo #question_challenge', file, type: 'image/png' });
    } catch {
      showError(t('common.error'));
    }
  });

  return { quiz, selected, setSelected, isRight, card, submit, isSubmitting, askFriends, isSharing };
};

export type Challenge = ReturnType<typeof useChallenge>;
