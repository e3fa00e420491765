export { Modal as TopModal } from 'react-native';
