import { useEffect, useState } from 'react';

const FADE_MS = 800;
/** A picture that doesn't come silences nobody. */
const LATEST_MS = 3_000;

/** Whether the room can be seen, so that the pet speaks to somebody who sees it. */
export const useRoomArrival = () => {
  const [isLoaded, setIsLoaded] = useState(false);
  const [isRoomThere, setIsRoomThere] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsRoomThere(true), isLoaded ? FADE_MS : LATEST_MS);
    return () => clearTimeout(timer);
  }, [isLoaded]);
  return { isRoomThere, onFloorLoad: () => setIsLoaded(true) };
};
