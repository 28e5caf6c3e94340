import { View } from 'react-native';

export function Divider() {
  return <View style={{ width: '100%', height: 1, backgroundColor: '#f2f2f2' }} />;
}
