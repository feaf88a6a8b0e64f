import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'
import { ActionItem, Icon, ICON_SIZE, Text } from '@/core/components'
import { ChevronForwardIcon, ShieldIcon } from '@/core/components/icons/drawings'
import { radius } from '@/core/components/scales'
import { ROUTE_DIGITAL_AUTHORIZATION } from '@/core/navigation/routeNames'
import type { Navigation } from '@/core/navigation/screenProps'
import { Language } from '@/core/state/appActions'
import { useAppSelector } from '@/core/state/useAppSelector'
import { toRgba } from '@/core/utils/toRgba'
import { testProps } from '@/core/utils/testProps'

const WARNING = '#FF5E00'

/** How many requests wait for the customer's consent; it opens them. */
export function AuthorizationRequestsTile({ activeRequest = 0 }: { activeRequest?: number }) {
  const { t } = useTranslation()
  const navigation = useNavigation<Navigation>()
  const language = useAppSelector((state) => state.app.setup.lang)
  const text = (key: string) => t(`digitalAuthorization.${key}`)
  const words = [
    `${text('dashboardTile1')} ${activeRequest}`,
    language === Language.English && text('dashboardTile2'),
    text(activeRequest > 1 ? 'requests' : 'request'),
  ]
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
        // The warning colour itself would be too light to read.
        <Text variant="paragraph4" color="#A83800">
          {words.filter(Boolean).join('')}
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
