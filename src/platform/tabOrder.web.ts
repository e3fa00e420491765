import { UIManager } from 'react-native';

type Focusing = { focus: (element: HTMLElement) => void };

// A popup that closes gives the focus back to the button that opened it. react-native-web takes buttons out of the Tab
// order as it does so.
const manager = UIManager as unknown as Focusing;
const { focus } = manager;
manager.focus = (element) =>
  element instanceof HTMLButtonElement ? element.focus() : focus(element);
