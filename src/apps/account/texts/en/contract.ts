export const contract = {
  contract: {
    confirm: 'Sign the contract',
    modal_title: 'Sign this contract?',
    modal_content:
      'You have read the contract and agree to it. We will send you a one-time code to sign it online.',
    accept: 'Agree and get the code',
    skip: 'Later',
    unread: 'The contract could not be loaded. Please check your connection and try again.',
  },
  contract_otp_input: {
    description: 'Enter the one-time code to sign the contract. It was sent to',
    error_verify_phone: 'This code is wrong or has expired. Please check your latest message.',
    error_verify_email: 'This code is wrong or has expired. Please check your latest email.',
  },
  sign_contract_success: {
    title: 'Sign the contract',
    sign_contract_success_title: 'Your contract is in force',
    sign_contract_success_desc:
      'From now on, your money is recorded as soon as it arrives. What you had transferred before, if anything, has just been recorded.',
    done: 'Done',
  },
};
