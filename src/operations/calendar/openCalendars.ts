import type { CalendarsQuery$variables } from '#/__generated__/CalendarsQuery.graphql';

type Variables = CalendarsQuery$variables;

const lists = new Set<Variables>();

/** The lists of schedules that are in use: of a month, of a week, of today. */
export const openCalendars = {
  /** Gives the function that ends the use. */
  add(variables: Variables) {
    lists.add(variables);
    return () => {
      lists.delete(variables);
    };
  },

  /** Each of them once, however many use it. */
  getVariablesList: () => [
    ...new Map([...lists].map((variables) => [JSON.stringify(variables), variables])).values(),
  ],
};
