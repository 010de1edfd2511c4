// One folder a section; sections share the groups that are put together here.
import guide from './guide/vi';
import portfolio from './portfolio/vi';
import reminders from './reminders/vi';

export default {
  ...guide,
  ...portfolio,
  ...reminders,
  common: { ...guide.common, ...portfolio.common, ...reminders.common },
  home: { ...guide.home, ...reminders.home },
};
