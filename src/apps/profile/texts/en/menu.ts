export const menu = {
  side_menu: {
    title: 'Account',
    setting: 'Settings',
  },
  setting: {
    password: 'Change password',
    pin: 'PIN',
    biometrics: 'Unlock with your fingerprint',
  },
};
