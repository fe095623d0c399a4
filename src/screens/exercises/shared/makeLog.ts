import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { createContainer } from '@/base/createContainer';
import type { BHQuestionKey } from '@/base/enums';
import { useDraft } from '@/cards/write/useDraft';
import { useBehavioralHealthSurvey } from '@/data/survey/useBehavioralHealthSurvey';
import { useAskToDiscard } from '@/headers/useAskToDiscard';
import { useParams } from '@/navigation/hooks';
import type { ModuleKey } from '../parts/useModuleData';

type Log<Answers> = {
  surveyKey: ModuleKey;
  empty: Answers;
  /** The answers as texts; "" if there is none. `now`, the time of the last one, replaces a date that wasn't chosen. */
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

/** How long an interrupted log waits. Later, another one is begun, which has a time and answers of its own. */
const LOG_WAITS_MS = 6 * 3_600_000;

/** Holds the answers of a log and sends them all at once. */
export function useLog<Answers extends object>({ surveyKey, empty, write }: Log<Answers>) {
  const { draft, read, change: keep, drop, isChanged } = useDraft(`log of ${surveyKey}`);
  const answers = useMemo((): Answers => ({ ...empty, ...draft.answers }), [empty, draft.answers]);
  const [atFirst] = useState(draft); // whoever changes nothing may leave without a question
  const [newId, setResponseId] = useState<number>();
  const responseId = draft.responseId ?? newId;
  const [showModal, setShowModal] = useState(false);
  const [isSaved, setIsSaved] = useState(false);
  const isSending = useRef(false);
  useAskBeforeClosing(isChanged && draft !== atFirst && !showModal, drop); // while it is being sent, nothing gets lost

  const setIsSending = useCallback((isBusy: boolean) => {
    isSending.current = isBusy;
    setShowModal(isBusy);
  }, []);
  const finish = useCallback(() => {
    setIsSaved(true);
    if (read().answers === draft.answers) drop(); // it may have been opened again, and changed
    setResponseId(undefined);
  }, [drop, read, draft.answers]);
  const resume = useCallback(() => {
    const { answers: held, changedAt = 0, responseId: id } = read();
    if (!held || changedAt > Date.now() - LOG_WAITS_MS) return id ?? newId;
    drop();
    setResponseId(undefined);
  }, [read, newId, drop]);
  const input = useCallback(() => {
    const now = new Date(draft.changedAt ?? Date.now()); // it may be sent the next morning, if there was no connection
    const texts = Object.entries(write(answers, now)) as [BHQuestionKey, string][];
    return { responses: texts.map(([key, response]) => ({ key, response })) };
  }, [write, answers, draft.changedAt]);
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
      /** For whatever opens the log: gives the id of one to go on with. One that was left hours ago ends. */
      resume,
      onSurveyComplete,
      /** Praise covers the screen while the log is sent, and long enough to be read. */
      showModal,
      /** Whether the server has the log sent last. */
      isSaved,
      /** The summary of that log. */
      summaryData,
    }),
    [answers, change, responseId, resume, onSurveyComplete, showModal, isSaved, summaryData],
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

/** For the first page of a log: keeps the id of the response that it was opened with. */
export function useOpenLog({ resume, setResponseId }: Pick<ReturnType<typeof useLog>, 'resume' | 'setResponseId'>) {
  const { responseId } = useParams<'ReactionLogIntro'>();
  const open = useEffectEvent(() => {
    // A resumed log has its id in the draft, and both end together: it may still be on its way to the server.
    if (resume() !== responseId) setResponseId(responseId);
  });
  useLayoutEffect(() => open(), [responseId]); // before an old answer is seen
}
