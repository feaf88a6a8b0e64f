import { Text } from '@/core/components/typography/Text'
import { AppHeader, type AppHeaderProps } from './AppHeader'

/** The header with a title in the middle. */
export const AppTitledHeader = ({ title, ...rest }: AppHeaderProps & { title?: string }) => (
  <AppHeader
    middle={
      title ? (
        <Text variant="caption1" heighted align="center" role="heading">
          {title}
        </Text>
      ) : null
    }
    {...rest}
  />
)
