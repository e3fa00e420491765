import './earlyPress';

const pressed: string[] = [];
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

const key = (id: string, at: number, name = 'Enter') => {
  const event = new KeyboardEvent('keydown', { bubbles: true, cancelable: true, key: name });
  Object.defineProperty(event, 'timeStamp', { value: at });
  document.getElementById(id)?.dispatchEvent(event);
};

let now = 0;
beforeEach(() => {
  now += 10_000;
  pressed.length = 0;
});

test.each([
  ['soon, in the same place', { at: 480 }, ['open']],
  ['soon, elsewhere', { at: 480, clientX: 90 }, ['open', 'pay']],
  ['later', { at: 520 }, ['open', 'pay']],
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

test('of steady presses on ever new buttons, no more than every second one is lost', () => {
  click({ id: 'open', at: now });
  click({ id: 'pay', at: now + 420 });
  click({ id: 'pay', at: now + 840 });
  expect(pressed).toEqual(['open', 'pay']);
  // A burst is still one press.
  for (const at of [2000, 2250, 2500, 2750])
    click({ id: at === 2000 ? 'open' : 'pay', at: now + at });
  expect(pressed).toEqual(['open', 'pay', 'open']);
});

test('a key pressed twice presses what had the focus first, until the focus is moved on purpose', () => {
  key('open', now);
  key('pay', now + 300);
  expect(pressed).toEqual(['open']);
  key('pay', now + 310, 'Tab');
  key('pay', now + 320);
  expect(pressed).toEqual(['open', 'pay']);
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
