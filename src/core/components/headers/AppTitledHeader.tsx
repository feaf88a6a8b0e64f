import { StyleSheet } from 'react-native'
import { Text } from '@/core/components/typography/Text'
import { AppHeader, type AppHeaderProps } from './AppHeader'

/** The header with a title in the middle. */
export const AppTitledHeader = ({ title, ...rest }: AppHeaderProps & { title?: string }) => (
  <AppHeader
    middle={
      title ? (
        <Text variant="caption1" heighted align="center" role="heading" style={styles.title}>
          {title}
        </Text>
      ) : null
    }
    {...rest}
  />
)

const styles = StyleSheet.create({
  // A nickname in one long word breaks; it doesn't run over the controls beside it.
  title: { maxWidth: '100%' },
})
