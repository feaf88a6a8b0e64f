export { AdjustOaid } from 'react-native-adjust-oaid'
