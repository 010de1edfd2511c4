export const notifications = {
  notification_center: {
    title: 'Notifications',
    read_all: 'Read all',
    transaction: 'Transactions',
    update: 'Updates',
    news: 'News from Mavelo',
    empty_notification: 'You have no notifications yet',
  },
};
