// Days in Vietnam: the app, which tells customers when a term begins, counts them in the same way.
export * from '../../src/core/calendar/workingDays.ts';
