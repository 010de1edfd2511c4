// One folder a section; sections share the groups that are put together here.
import guide from './guide/en';
import portfolio from './portfolio/en';
import reminders from './reminders/en';

export default {
  ...guide,
  ...portfolio,
  ...reminders,
  common: { ...guide.common, ...portfolio.common, ...reminders.common },
  home: { ...guide.home, ...reminders.home },
};
