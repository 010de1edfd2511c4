export const deposit = {
  fs_deposit_input: {
    title: 'Deposit to savings',
    input_title: 'How much would you like to save?',
    input_label: 'Amount',
    input_placeholder: 'From {{minAmount}}',
    error_divisible: 'The amount must be a multiple of {{divisor}}',
    error_min_amount: 'The minimum is {{minAmount}}',
    over_max_amount: 'You can add up to {{maxAmount}}',
    no_room: 'You have reached the limit and can’t add more for now.',
  },
  saving_input_screen: {
    remaining_amount: 'You can add up to <bold>{{amount}}</bold> more',
    limit: 'how much you can add',
  },
  fs_deposit_confirm: {
    title: 'Confirm your deposit',
    product_label: 'Product',
    product_name: 'Flexible savings',
    amount_label: 'Savings amount',
    offer: 'the interest rate',
    reward: 'Reward',
    use_reward: 'Use reward',
    current_reward_amount: 'Your reward',
    current_reward: '$t(fs_deposit_confirm.current_reward_amount):',
    payment_amount_label: 'To transfer',
    create_package_success_toast: 'Your deposit has been created',
    rate_changed: 'Your interest rate has just changed. Please check it, then confirm.',
    unclear_title: 'We don’t know whether your deposit was created',
    unclear_description:
      'The connection was lost. Please check your pending transactions before you try again.',
    see_orders: 'See pending transactions',
  },
};
