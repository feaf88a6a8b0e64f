import { StyleSheet } from 'react-native'
import { Flex } from '@/core/components/containers/Flex'
import { Text } from '@/core/components/typography/Text'
import { onPage } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'

type Props = { text?: string; username?: string }

/** A greeting with the customer's name in the segment's colour. */
export const UserIntro = ({ text = '', username = '' }: Props) => {
  const theme = useTheme()
  return (
    <Flex row marginVertical={15} marginStart={20}>
      <Text bold role="heading" lineHeight={36} style={styles.text}>
        {`${text} `}
        <Text bold align="left" color={onPage(theme.get('primary'))} lineHeight={36} style={styles.text}>
          {username}
        </Text>
      </Text>
    </Flex>
  )
}

const styles = StyleSheet.create({ text: { fontSize: 26, paddingBottom: 15, flexShrink: 1 } })
