export * from 'expo-haptics';
