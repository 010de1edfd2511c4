export const opening = {
  sa_kafi_open_account: {
    title: 'Open a Kafi account',
    ekyc: 'Identity',
    more_info: 'Contact',
    contract: 'Contract',
    account_unread: 'your Kafi account',
    steps_unread: 'the account opening steps',
    contract_unread: 'the contract',
    accept_terms_open_contract:
      'I have read the account contract and agree to it, and I let Mavelo send my identity data to Kafi.',
    read_and_agree: 'Agree and continue',
    receive_content: 'The code was sent to',
    choose_product_to_deposit: 'Which product do you want to save in?',
    accumulate_now_label: 'Save now',
    client_info_existed: 'You already have an account at Kafi. Please contact support to link it.',
    open_kafi_account_pending_title: 'Kafi is reviewing your account',
    open_kafi_account_pending_description:
      'This usually takes a few minutes. You will see the result under Kafi savings.',
    open_kafi_account_pending_button_label: 'Got it',
    open_kafi_account_success_title: 'Your account is ready',
    open_kafi_account_success_description: 'Choose a product for your first savings.',
    open_kafi_account_failed_title: 'The account could not be opened',
    open_kafi_account_failed_description:
      'Kafi could not open an account for you. Please try again later or contact support.',
    open_kafi_account_failed_button_label: 'Got it',
    unclear_title: 'We don’t know whether Kafi got your request',
    unclear_description:
      'The connection was lost while it was being sent. Kafi savings shows which step your account is at.',
    unclear_label: 'See my account',
  },
};
