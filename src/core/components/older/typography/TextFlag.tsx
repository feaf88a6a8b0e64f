import { View } from 'react-native'
import { getFlag } from '@/core/utils/flags'
import { Text } from '@/core/components/typography/Text'

type Props = { text?: string; code?: string; variant?: string }

/** A heading with the flag of its country. */
export function TextFlag({ text = '', code = '', variant = 'subtitle3' }: Props) {
  const flag = getFlag(code)
  return (
    <Text variant={variant}>
      {text}
      {typeof flag !== 'string' && (
        <>
          {'  '}
          <View>
            <flag.default width={20} height={20} />
          </View>
        </>
      )}
    </Text>
  )
}
