export const welcome = {
  welcome: {
    wc_1_title: 'Start small',
    wc_1_des: 'Start with a small amount, earn interest every day and withdraw when you need to.',
    wc_2_title: 'Invest your way',
    wc_2_des: 'Term savings, mutual funds, stocks: choose what fits your goals.',
    wc_3_title: 'Safe in your hands',
    wc_3_des: 'Your PIN protects the app, and savings are only paid out to an account in your name.',
    sign_in: 'Sign in',
    short_sign_up: 'Sign up',
    choose_language: 'Choose your language',
  },
};
