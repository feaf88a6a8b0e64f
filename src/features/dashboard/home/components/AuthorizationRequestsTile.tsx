import { useTranslation } from 'react-i18next'
import { ActionItem, Icon, ICON_SIZE, Text } from '@/core/components'
import { ChevronForwardIcon, ShieldIcon } from '@/core/components/icons/drawings'
import { radius } from '@/core/components/scales'
import { ROUTE_DIGITAL_AUTHORIZATION } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { toRgba } from '@/core/utils/toRgba'
import { testProps } from '@/core/utils/testProps'

const WARNING = '#FF5E00'

/** The number of requests that need the customer's consent. A press opens them. */
export function AuthorizationRequestsTile({ activeRequest = 0 }: { activeRequest?: number }) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  return (
    <ActionItem
      {...testProps('AuthTile')}
      size="md"
      curved
      radius={radius.md}
      paddingHorizontal
      bgColor={toRgba(WARNING, 0.08)}
      left={
        <Icon colour={WARNING}>
          <ShieldIcon />
        </Icon>
      }
      middle={
        // The theme's warning colour is too light for text.
        <Text variant="paragraph4" color="#A83800">
          {t('digitalAuthorization.requests', { count: activeRequest })}
        </Text>
      }
      alignRight="center"
      right={
        <Icon size={ICON_SIZE.S} colour={WARNING}>
          <ChevronForwardIcon />
        </Icon>
      }
      onSelect={() => navigation.navigate(ROUTE_DIGITAL_AUTHORIZATION)}
    />
  )
}
