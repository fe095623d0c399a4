import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { createContainer } from '@/base/createContainer';
import type { BHQuestionKey } from '@/base/enums';
import type { ModuleKey } from '@/cards/exercise/useModuleData';
import { useBehavioralHealthSurvey } from '@/data/survey/useBehavioralHealthSurvey';
import { useAskToDiscard } from '@/headers/useAskToDiscard';
import { useParams } from '@/navigation/hooks';

type Log<Answers> = {
  surveyKey: ModuleKey;
  empty: Answers;
  /** The text of each answer: none is "". `now` stands for a day that was not chosen. */
  write: (answers: Answers, now: Date) => Partial<Record<BHQuestionKey, string>>;
};

/**
 * Holds the answers of a log and sends them in one piece.
 * They are there until the server has them: whoever leaves the log, or could not send it, finds them again.
 */
export function useLog<Answers extends object>({ surveyKey, empty, write }: Log<Answers>) {
  const [answers, setAnswers] = useState(empty);
  useAskToDiscard(answers !== empty);
  const [responseId, setResponseId] = useState<number>();
  const [showModal, setShowModal] = useState(false);
  const [isSaved, setIsSaved] = useState(false);
  const isSending = useRef(false);

  const setIsSending = useCallback((isBusy: boolean) => {
    isSending.current = isBusy;
    setShowModal(isBusy);
  }, []);
  const finish = useCallback(() => {
    setIsSaved(true);
    setAnswers(empty);
    setResponseId(undefined);
  }, [empty]);
  const input = useCallback(() => {
    const texts = Object.entries(write(answers, new Date())) as [BHQuestionKey, string][];
    return { responses: texts.map(([key, response]) => ({ key, response })) };
  }, [write, answers]);
  const survey = useBehavioralHealthSurvey(setIsSending, surveyKey, responseId ?? 0, finish, input);

  const { onSurveyComplete: send } = survey;
  const onSurveyComplete = useCallback(() => {
    if (isSending.current) return;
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
      /** While the log is being sent, and for long enough to read the praise that covers the screen. */
      showModal,
      /** Whether the server has the log that was sent last. */
      isSaved,
      /** Of that very log. */
      summaryData,
    }),
    [answers, change, responseId, onSurveyComplete, showModal, isSaved, summaryData],
  );
}

/** One log for all screens of its exercise. */
export const makeLog = <Answers extends object>(log: Log<Answers>) => createContainer(() => useLog(log));

/** "MM/dd/yyyy" and "HH:mm" by the phone's clock. Without a choice it was today, at no certain time. */
export function writeMoment(chosen: Date | undefined, now: Date): [date: string, time: string] {
  const pad = (value: number) => String(value).padStart(2, '0');
  const day = chosen ?? now;
  const date = `${pad(day.getMonth() + 1)}/${pad(day.getDate())}/${day.getFullYear()}`;
  return [date, chosen ? `${pad(chosen.getHours())}:${pad(chosen.getMinutes())}` : ''];
}

/** A log's first page is opened with the response that the answers belong to. */
export function useResponseId(setResponseId: (id: number) => void) {
  const { responseId } = useParams<'ReactionLogIntro'>();
  useEffect(() => {
    if (responseId) setResponseId(responseId);
  }, [responseId, setResponseId]);
}
