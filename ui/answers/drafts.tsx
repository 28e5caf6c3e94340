import {
  createContext,
  useContext,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
  type Dispatch,
  type ReactNode,
  type SetStateAction,
} from 'react';
import { useUnsavedQuestion } from '@/app/useUnsavedQuestion';

/** What was chosen or typed on an open card and not confirmed with its "OK" */
interface Draft {
  /** The card's "OK" would take it. */
  isComplete: boolean;
  confirm: () => void;
}

const Drafts = createContext<{
  drafts: readonly Draft[];
  setDrafts: Dispatch<SetStateAction<readonly Draft[]>>;
}>({
  drafts: [],
  setDrafts: () => {},
});

interface Props {
  /** Some of the chat's answers would be lost with it. */
  isAnswered: boolean;
  isSending: boolean;
  children: ReactNode;
}

/**
 * Knows what stands unconfirmed on the cards within, for the large button that sends them all, and asks before that or
 * a confirmed answer is dropped.
 */
export function WithDrafts({ isAnswered, isSending, children }: Props) {
  const [drafts, setDrafts] = useState<readonly Draft[]>([]);
  useUnsavedQuestion(isAnswered || drafts.length > 0, isSending);
  return <Drafts value={useMemo(() => ({ drafts, setDrafts }), [drafts])}>{children}</Drafts>;
}

/** For a card: tells what stands on it as long as `isDraft`. */
export function useDraft(isDraft: boolean, isComplete: boolean, confirm: () => void) {
  const { setDrafts } = useContext(Drafts);
  const onConfirm = useEffectEvent(confirm);
  // Told at once: on a busy phone the next touch may wait already.
  useLayoutEffect(() => {
    if (!isDraft) return;
    const draft = { isComplete, confirm: () => onConfirm() };
    setDrafts((held) => [...held, draft]);
    return () => setDrafts((held) => held.filter((one) => one !== draft));
  }, [isDraft, isComplete, setDrafts]);
}

/** For the large button: what is sent is what stands on the screen. It waits for a card that is not complete. */
export function useSendButton(send: () => unknown) {
  const { drafts } = useContext(Drafts);
  const isConfirming = useRef(false);
  // One card at a time: its answer may take those after it away, with what stands on them.
  const goOn = () => {
    const [draft] = drafts;
    isConfirming.current = draft !== undefined;
    if (draft) draft.confirm();
    else void send();
  };
  const onDrafts = useEffectEvent(() => isConfirming.current && goOn());
  useEffect(() => void onDrafts(), [drafts]);
  return {
    isWaiting: drafts.some(({ isComplete }) => !isComplete),
    onPress: goOn,
  };
}
