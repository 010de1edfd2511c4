import { act, screen } from '@testing-library/react-native';
import { forgetCustomer, store } from '@/core/state';
import { connectBackend, signInAs } from '@/testing/backend';
import { openApp } from '@/testing/openApp';
import { accountRoutes } from './routes';
import './screens/ForgotPasswordInputEmailScreen';
import './screens/ForgotPasswordInputPhoneScreen';

beforeEach(() => void connectBackend());

test.each(['ForgotPasswordInputPhoneScreen', 'ForgotPasswordInputEmailScreen'])(
  '%s speaks of a forgotten password to nobody who makes the first one',
  async (name) => {
    store.dispatch(forgetCustomer());
    await openApp({ routes: accountRoutes, open: [[name]] });
    await screen.findByText('Quên mật khẩu');
    await act(() => signInAs('verified'));
    await screen.findByText('Tạo mật khẩu');
  },
);
