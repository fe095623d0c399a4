import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { createContainer } from '@/base/createContainer';
import type { BHQuestionKey } from '@/base/enums';
import type { ModuleKey } from '@/cards/exercise/useModuleData';
import { useBehavioralHealthSurvey } from '@/data/survey/useBehavioralHealthSurvey';
import { useAskToDiscard } from '@/headers/useAskToDiscard';
import { useParams } from '@/navigation/hooks';

type Log<Answers> = {
  surveyKey: ModuleKey;
  empty: Answers;
  /** The answers as texts; "" if there is none. `now` replaces a date that wasn't chosen. */
  write: (answers: Answers, now: Date) => Partial<Record<BHQuestionKey, string>>;
};

/** Asks before the exercise closes and with it the log. Links ask by themselves. */
function useAskBeforeClosing(isChanged: boolean) {
  const navigation = useNavigation();
  const ask = useEffectEvent(useAskToDiscard(isChanged));
  useEffect(() => {
    if (!isChanged) return;
    return navigation.addListener('beforeRemove', async (event) => {
      const { action } = event.data;
      if (action.type === 'RESET') return; // by a link, or by signing out
      event.preventDefault();
      if (await ask()) navigation.dispatch(action);
    });
  }, [isChanged, navigation]);
}

/**
 * Holds the answers of a log and sends them all at once. They are kept until the server has them, also if the member
 * leaves the log or sending fails.
 */
export function useLog<Answers extends object>({ surveyKey, empty, write }: Log<Answers>) {
  const [answers, setAnswers] = useState(empty);
  useAskBeforeClosing(answers !== empty);
  const [responseId, setId] = useState<number>();
  /** Whether the server may have the answers already, though its reply got lost. */
  const isInDoubt = useRef(false);
  const [showModal, setShowModal] = useState(false);
  const [isSaved, setIsSaved] = useState(false);
  const isSending = useRef(false);

  const setIsSending = useCallback((isBusy: boolean) => {
    isSending.current = isBusy;
    setShowModal(isBusy);
  }, []);
  const setResponseId = useCallback((id: number) => {
    if (!isInDoubt.current) setId(id); // with another id, the same log would be there twice
  }, []);
  const finish = useCallback(() => {
    isInDoubt.current = false;
    setIsSaved(true);
    setAnswers(empty);
    setId(undefined);
  }, [empty]);
  const input = useCallback(() => {
    const texts = Object.entries(write(answers, new Date())) as [BHQuestionKey, string][];
    return { responses: texts.map(([key, response]) => ({ key, response })) };
  }, [write, answers]);
  const survey = useBehavioralHealthSurvey(setIsSending, surveyKey, responseId ?? 0, finish, input);

  const { onSurveyComplete: send } = survey;
  const onSurveyComplete = useCallback(() => {
    if (isSending.current) return;
    isInDoubt.current = true;
    setIsSaved(false);
    send();
  }, [send]);
  const change = useCallback((news: Partial<Answers>) => setAnswers((held) => ({ ...held, ...news })), []);
  const summaryData = isSaved ? survey.summaryData : undefined;

  return useMemo(
    () => ({
      answers,
      change,
      responseId,
      setResponseId,
      onSurveyComplete,
      /** Praise covers the screen while the log is sent, and long enough to be read. */
      showModal,
      /** Whether the server has the log sent last. */
      isSaved,
      /** The summary of that log. */
      summaryData,
    }),
    [answers, change, responseId, setResponseId, onSurveyComplete, showModal, isSaved, summaryData],
  );
}

/** Shares one log between all screens of an exercise. */
export const makeLog = <Answers extends object>(log: Log<Answers>) => createContainer(() => useLog(log));

/** "MM/dd/yyyy" and "HH:mm" in local time. Without a choice, today and no time. */
export function writeMoment(chosen: Date | undefined, now: Date): [date: string, time: string] {
  const pad = (value: number) => String(value).padStart(2, '0');
  const day = chosen ?? now;
  const date = `${pad(day.getMonth() + 1)}/${pad(day.getDate())}/${day.getFullYear()}`;
  return [date, chosen ? `${pad(chosen.getHours())}:${pad(chosen.getMinutes())}` : ''];
}

/** Keeps the id of the response that the log's first page was opened with. */
export function useResponseId(setResponseId: (id: number) => void) {
  const { responseId } = useParams<'ReactionLogIntro'>();
  useEffect(() => {
    if (responseId) setResponseId(responseId);
  }, [responseId, setResponseId]);
}
