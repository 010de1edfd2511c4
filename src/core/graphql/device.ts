import { nativeApplicationVersion } from 'expo-application';

export const applicationVersion = nativeApplicationVersion ?? '1.0.0';
