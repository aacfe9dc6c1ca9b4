import { useEffect, useState } from 'react';

/** Counts whole seconds down to 0, and how to start anew. Time that the phone sleeps counts too. */
export function useCountdown(seconds: number) {
  const [left, setLeft] = useState(seconds);
  const [turn, setTurn] = useState(0);

  useEffect(() => {
    const end = Date.now() + seconds * 1000;
    const timer = setInterval(() => {
      const rest = Math.max(0, Math.round((end - Date.now()) / 1000));
      setLeft(rest);
      if (!rest) clearInterval(timer);
    }, 1000);
    return () => clearInterval(timer);
  }, [seconds, turn]);

  const restart = () => {
    setLeft(seconds);
    setTurn((before) => before + 1);
  };
  return [left, restart] as const;
}
