/*
 * Renders the day picker with a long-gone day both selected and shown first, and looks the day up
 * by its spoken name. It proves that the grid reaches back to 2004 and marks the selection there.
 */
import { render, screen } from '@testing-library/react';
import { PairloThemeProvider } from '#/ui/theme/PairloThemeProvider';
import { KinlogDayPickViewer } from './KinlogDayPickViewer';

test('a day from before the calendar begins is there, too', () => {
  const firstDay = new Date(2004, 4, 1);
  render(
    <PairloThemeProvider>
      <KinlogDayPickViewer
        selectedDays={[firstDay]}
        initialDate={firstDay}
        locale="en"
        onChangeDays={() => {}}
        onPrevious={() => {}}
        onPressSubmit={() => {}}
      />
    </PairloThemeProvider>,
  );
  const day = screen.getByRole('checkbox', { name: 'Saturday, May 1st, 2004' });
  expect(day.getAttribute('aria-checked')).toBe('true');
});
