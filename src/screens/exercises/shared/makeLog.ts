import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { createContainer } from '@/base/createContainer';
import type { BHQuestionKey } from '@/base/enums';
import type { ModuleKey } from '@/cards/exercise/useModuleData';
import { useDraft } from '@/cards/write/useDraft';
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
function useAskBeforeClosing(isChanged: boolean, drop: () => void) {
  const navigation = useNavigation();
  const ask = useEffectEvent(useAskToDiscard(isChanged, undefined, drop));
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
 * leaves the log, sending fails, the app is closed or the session ends by itself.
 */
export function useLog<Answers extends object>({ surveyKey, empty, write }: Log<Answers>) {
  const { draft, read, change: keep, drop, isChanged } = useDraft(`log of ${surveyKey}`);
  const answers = useMemo((): Answers => ({ ...empty, ...draft.answers }), [empty, draft.answers]);
  const [atFirst] = useState(draft); // what an earlier visit left stays, without a question, if nothing is changed
  useAskBeforeClosing(isChanged && draft !== atFirst, drop);
  const [newId, setResponseId] = useState<number>();
  const responseId = draft.responseId ?? newId;
  const [showModal, setShowModal] = useState(false);
  const [isSaved, setIsSaved] = useState(false);
  const isSending = useRef(false);

  const setIsSending = useCallback((isBusy: boolean) => {
    isSending.current = isBusy;
    setShowModal(isBusy);
  }, []);
  const finish = useCallback(() => {
    setIsSaved(true);
    drop();
    setResponseId(undefined);
  }, [drop]);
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
  const change = useCallback(
    (news: Partial<Answers>) => keep({ answers: { ...read().answers, ...news }, responseId }),
    [keep, read, responseId],
  );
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
    [answers, change, responseId, onSurveyComplete, showModal, isSaved, summaryData],
  );
}

/** Shares one log between all screens of an exercise. */
export const makeLog = <Answers extends object>(log: Log<Answers>) => createContainer(() => useLog(log));

/** "MM/dd/yyyy" and "HH:mm" in local time. Without a choice, today and no time. */
export function writeMoment(chosen: number | undefined, now: Date): [date: string, time: string] {
  const pad = (value: number) => String(value).padStart(2, '0');
  const day = chosen === undefined ? now : new Date(chosen);
  const date = `${pad(day.getMonth() + 1)}/${pad(day.getDate())}/${day.getFullYear()}`;
  return [date, chosen === undefined ? '' : `${pad(day.getHours())}:${pad(day.getMinutes())}`];
}

/** Keeps the id of the response that the log's first page was opened with. */
export function useResponseId(setResponseId: (id: number) => void) {
  const { responseId } = useParams<'ReactionLogIntro'>();
  useEffect(() => {
    if (responseId) setResponseId(responseId);
  }, [responseId, setResponseId]);
}
