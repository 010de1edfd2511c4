import { Platform } from 'react-native';

/**
 * Whether requests to one server wait for each other: those that hang would hold up all others. Android's own library
 * sends five to a server at a time, whatever the protocol.
 */
export const hasFewConnections: boolean = Platform.OS === 'android';
