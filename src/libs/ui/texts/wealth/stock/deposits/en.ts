export default {
  frs_deposit_info: {
    screen_title: 'Deposit',
    screen_node: 'You can transfer from any bank.',
    account_owner: 'Account holder',
    allow_notification_content: 'Turn on notifications so that you miss no news of your stocks.',
    go_to_settings: 'Turn on now',
    branch: 'Branch',
    account_number: 'Account number',
    payment_content_required: 'Transfer message <alert>(required)</alert>',
    any_amount: 'Transfer any amount. It goes to your Mavelo stock account, ready for buying.',
    account: 'the receiving account',
    mavelo_processing_your_payment: 'Your money is on its way',
    mavelo_processing_your_payment_description:
      'Banks usually need a few minutes. Mavelo will tell you once the money is in your stock account.',
    arrived: 'Your money has arrived',
    arrived_description: 'It is in your stock account. Choose a stock and press Buy.',
    warning_message: 'Enter the message exactly as shown, so that the money arrives at once.',
  },
};
