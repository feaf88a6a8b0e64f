import { Text } from '@/core/components/typography/Text'

export default function UsernameLoginScreen() {
  return <Text>…</Text>
}
