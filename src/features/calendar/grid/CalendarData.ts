import { getDayKey } from '#/features/calendar/getDayKey';
import {
  type DayExtraData,
  type ExtraDataAction,
  getWeekKey,
  getWeekPosition,
  type WeekExtraData,
} from './dayData';

const weekKeyOf = (date: Date) => getWeekKey(getWeekPosition(date));

/** What days and weeks show beside their numbers. Each tells only its own listeners of a change. */
export class CalendarData {
  private readonly days = new Map<string, DayExtraData | undefined>();
  private readonly weeks = new Map<string, WeekExtraData | undefined>();
  private readonly listeners = new Map<string, Set<() => void>>();

  getDay = (date: Date) => this.days.get(getDayKey(date));
  getWeek = (date: Date) => this.weeks.get(weekKeyOf(date));

  apply(actions: readonly ExtraDataAction[]) {
    const changed = new Set<string>();
    const write = <Data>(map: Map<string, Data>, key: string, next: Data, name: string) => {
      if (map.get(key) === next) return;
      map.set(key, next);
      changed.add(name);
    };
    for (const action of actions) {
      if (action.type === 'day') {
        const key = getDayKey(action.position);
        write(this.days, key, action.newData(this.days.get(key)), `day ${key}`);
      } else {
        const key = getWeekKey(action.position);
        write(this.weeks, key, action.newData(this.weeks.get(key)), `week ${key}`);
      }
    }
    for (const name of changed) for (const listener of this.listeners.get(name) ?? []) listener();
  }

  listenToDay = (date: Date, listener: () => void) =>
    this.listen(`day ${getDayKey(date)}`, listener);
  listenToWeek = (date: Date, listener: () => void) =>
    this.listen(`week ${weekKeyOf(date)}`, listener);

  private listen(name: string, listener: () => void) {
    const listeners = this.listeners.get(name) ?? new Set();
    this.listeners.set(name, listeners.add(listener));
    return () => {
      listeners.delete(listener);
    };
  }
}
