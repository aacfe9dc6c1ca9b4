import { NavigationContext } from '@react-navigation/native';
import {
  createContext,
  useContext,
  useEffect,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react';
import { Modal, type ModalProps } from 'react-native';

/** The windows that open in front of the pages. Each has a queue of its own for those in front of it. */
const Queue = createContext(windowQueue());

/**
 * An iPhone never shows a window that opens beside another one, while one fades out or on a page behind.
 * This one waits until it can be shown.
 */
export function WindowInTurn({ visible = false, children, ...look }: ModalProps) {
  const queue = useContext(Queue);
  const [isCovered, setIsCovered] = useState(false);
  const [inFront] = useState(() => windowQueue(setIsCovered));
  const isPageInFront = useIsPageInFront();
  const [hasTurn, setHasTurn] = useState(false);
  // Of two that close together the phone would close only the one in front.
  const isOpen = visible || isCovered;
  const isInQueue = isOpen && (hasTurn || isPageInFront);
  const isAskedFor = isOpen && hasTurn;
  const retry = useRef<ReturnType<typeof setInterval>>(undefined);
  const [attempt, setAttempt] = useState(0);

  useEffect(() => {
    if (!isInQueue) return;
    const leave = queue.join(() => setHasTurn(true));
    return () => {
      setHasTurn(false);
      leave();
    };
  }, [isInQueue, queue]);

  // Beside a share sheet or a picker the phone shows no window, and React Native asks only once.
  useEffect(() => {
    if (!isAskedFor) return;
    retry.current = setInterval(() => setAttempt((count) => count + 1), 2000);
    return () => clearInterval(retry.current);
  }, [isAskedFor]);

  return (
    <Modal
      {...look}
      key={attempt}
      visible={isAskedFor}
      onShow={() => clearInterval(retry.current)}
      onDismiss={queue.next}
    >
      <Queue value={inFront}>{children}</Queue>
    </Modal>
  );
}

/**
 * Milliseconds. React Native tells when a window has faded out, but not if it was taken away with its
 * page.
 */
const FADING = 700;

function windowQueue(tellHasWindows?: (hasWindows: boolean) => void) {
  /** What shows each window. The first has its turn until it has faded out. */
  let queue: (() => void)[] = [];
  let closed: () => void;

  const change = (next: typeof queue) => {
    const [former] = queue;
    queue = next;
    tellHasWindows?.(queue.length > 0);
    if (queue[0] !== former) queue[0]?.();
  };
  const remove = (show: () => void) => change(queue.filter((other) => other !== show));

  return {
    join(show: () => void) {
      change([...queue, show]);
      return () => {
        if (queue[0] !== show) return remove(show);
        closed = show;
        setTimeout(() => remove(show), FADING);
      };
    },
    /** The window that was closed has gone. */
    next: () => remove(closed),
  };
}

/** Sheets and the like stand on no page. */
function useIsPageInFront() {
  const page = useContext(NavigationContext);
  const subscribe = (tell: () => void) => {
    const subscriptions = [page?.addListener('focus', tell), page?.addListener('blur', tell)];
    return () => subscriptions.forEach((unsubscribe) => unsubscribe?.());
  };
  return useSyncExternalStore(subscribe, () => page?.isFocused() ?? true);
}
