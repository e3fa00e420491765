import { renderHook } from '@testing-library/react';
import { useNoEarlyPress } from './earlyPress';

const pressed: string[] = [];
document.body.append(Object.assign(document.createElement('main'), { id: 'page', tabIndex: -1 }));
for (const id of ['open', 'pay']) {
  const button = document.createElement('div');
  Object.assign(button, { id, tabIndex: 0, onclick: () => pressed.push(id) });
  button.addEventListener('keydown', ({ key }) => key === 'Enter' && pressed.push(id));
  document.body.append(button);
}

type Press = { id: string; at: number; detail?: number; pointerType?: string; clientX?: number };

const click = ({ id, at, ...press }: Press) => {
  const event = new MouseEvent('click', { bubbles: true, cancelable: true, detail: 1, ...press });
  Object.defineProperties(event, {
    timeStamp: { value: at },
    pointerType: { value: press.pointerType ?? 'touch' },
  });
  document.getElementById(id)?.dispatchEvent(event);
};

const key = (id: string, at: number, name = 'Enter', repeat = false) => {
  const event = new KeyboardEvent('keydown', {
    bubbles: true,
    cancelable: true,
    key: name,
    repeat,
  });
  Object.defineProperty(event, 'timeStamp', { value: at });
  document.getElementById(id)?.dispatchEvent(event);
};

let now = 0;
beforeEach(() => {
  now += 10_000;
  pressed.length = 0;
});

test.each([
  ['soon, in the same place', { at: 250 }, ['open']],
  ['soon, elsewhere', { at: 250, clientX: 90 }, ['open', 'pay']],
  ['later', { at: 300 }, ['open', 'pay']],
  [
    'by a mouse that calls it a double click',
    { at: 10, pointerType: 'mouse', detail: 2 },
    ['open'],
  ],
  ['by a mouse that clicks anew', { at: 10, pointerType: 'mouse' }, ['open', 'pay']],
])('another button pressed %s', (_, { at, ...press }, counted) => {
  click({ id: 'open', at: now });
  click({ id: 'pay', at: now + at, ...press });
  expect(pressed).toEqual(counted);
});

test('the same button takes as many presses as it gets', () => {
  for (const at of [0, 100, 200]) click({ id: 'open', at: now + at });
  for (const at of [300, 400, 500]) key('open', now + at);
  expect(pressed).toHaveLength(6);
});

test('dots, tabs and rows of one choice take quick presses next to each other', () => {
  const choice = document.body.appendChild(document.createElement('div'));
  choice.role = 'radiogroup';
  for (const id of ['23', '24', '25']) {
    const row = choice.appendChild(document.createElement('div'));
    Object.assign(row, { id, role: 'radio', onclick: () => pressed.push(id) });
  }
  ['23', '24', '25'].forEach((id, index) => {
    click({ id, at: now + index * 100 });
  });
  expect(pressed).toEqual(['23', '24', '25']);
});

test('the late half of a double press opens no tab that has come in its place', () => {
  const tabs = document.body.appendChild(document.createElement('div'));
  tabs.role = 'tablist';
  const tab = tabs.appendChild(document.createElement('div'));
  Object.assign(tab, { id: 'tab', onclick: () => pressed.push('tab') });
  click({ id: 'open', at: now });
  click({ id: 'tab', at: now + 800 });
  expect(pressed).toEqual(['open']);
  click({ id: 'tab', at: now + 1000 });
  click({ id: 'open', at: now + 1300 });
  click({ id: 'tab', at: now + 1600, clientX: 90 });
  expect(pressed).toEqual(['open', 'tab', 'open', 'tab']);
});

test('a tab in sight through the shade of a popup opens soon after the press that has closed it', () => {
  const shade = document.body.appendChild(document.createElement('div'));
  Object.assign(shade, { id: 'shade', tabIndex: -1, ariaHidden: 'true' });
  const tabs = document.body.appendChild(document.createElement('div'));
  Object.assign(tabs, { id: 'tabs', role: 'tablist', onclick: () => pressed.push('tabs') });
  click({ id: 'shade', at: now });
  click({ id: 'tabs', at: now + 400 });
  expect(pressed).toEqual(['tabs']);
});

test('quick presses on ever new buttons all count, a burst is one', () => {
  ['open', 'pay', 'open', 'pay'].forEach((id, index) => {
    click({ id, at: now + index * 300 });
  });
  expect(pressed).toEqual(['open', 'pay', 'open', 'pay']);
  for (const at of [2000, 2250, 2500, 2750])
    click({ id: at === 2000 ? 'open' : 'pay', at: now + at });
  expect(pressed.slice(4)).toEqual(['open']);
});

test('a press on nothing costs the next one nothing', () => {
  click({ id: 'page', at: now });
  click({ id: 'pay', at: now + 200 });
  expect(pressed).toEqual(['pay']);
});

test('a finger presses what it came down on, not what has opened under it', () => {
  const hold = (id: string) =>
    document.getElementById(id)?.dispatchEvent(new Event('pointerdown', { bubbles: true }));
  hold('open');
  click({ id: 'pay', at: now });
  expect(pressed).toEqual([]);
  hold('pay');
  click({ id: 'pay', at: now + 900 });
  expect(pressed).toEqual(['pay']);
  hold('open');
  document.dispatchEvent(new Event('pointercancel'));
  click({ id: 'pay', at: now + 1800 });
  expect(pressed).toEqual(['pay', 'pay']);
});

test('a key pressed twice or held presses what had the focus first, until it is moved on purpose', () => {
  key('open', now);
  key('pay', now + 200);
  key('pay', now + 700, 'Enter', true);
  expect(pressed).toEqual(['open']);
  key('pay', now + 710, 'Tab');
  key('pay', now + 720);
  expect(pressed).toEqual(['open', 'pay']);
});

test('each piece of news takes no press in its first moment, also after one on a tab', () => {
  jest.useFakeTimers();
  const tab = document.body.appendChild(document.createElement('a'));
  Object.assign(tab, { id: 'tab', role: 'tab' });
  click({ id: 'tab', at: now });
  const view = { current: document.createElement('div') };
  const isEarlyAfter = (ms: number) => {
    jest.advanceTimersByTime(ms);
    return 'early' in view.current.dataset;
  };
  const { rerender } = renderHook((news: string) => useNoEarlyPress(view, news), {
    initialProps: 'Jun has answered',
  });
  expect(isEarlyAfter(200)).toBe(true);
  rerender('Jun wrote a comment');
  expect([isEarlyAfter(200), isEarlyAfter(200)]).toEqual([true, false]);
  jest.useRealTimers();
});

test('what has just come in takes a key once somebody walks through it', () => {
  key('open', now);
  document.body.dataset.early = '';
  key('pay', now + 600);
  expect(pressed).toEqual(['open']);
  key('pay', now + 700, 'Tab');
  key('pay', now + 800);
  expect(pressed).toEqual(['open', 'pay']);
});

test('a press on what has just come in takes the focus from no field', () => {
  document.body.dataset.early = '';
  const button = document.getElementById('open') as HTMLElement;
  const field = document.body.appendChild(document.createElement('input'));
  const press = () => new MouseEvent('mousedown', { bubbles: true, cancelable: true });
  expect([button, field].map((element) => element.dispatchEvent(press()))).toEqual([false, true]);
  delete document.body.dataset.early;
  expect(button.dispatchEvent(press())).toBe(true);
});
