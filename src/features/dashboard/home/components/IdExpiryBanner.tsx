import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ActionItem, Icon, InlineBanner, Spacer } from '@/core/components'
import { IdCardIcon } from '@/core/components/icons/drawings'
import { NAVIGATOR_DOC_VAULT } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { readableOn } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'
import { testProps } from '@/core/utils/testProps'
import type { KycStatus } from '@/features/customerStatus/state'
import { getIdExpiryTileConfig } from '../bannerConfigs'
import '../texts'

/** Reports that the identity document expires, and opens the journey for submitting a new one. */
export function IdExpiryBanner({ status }: { status: KycStatus }) {
  const { t } = useTranslation()
  const theme = useTheme()
  const navigation = useNavigation()
  const [visible, setVisible] = useState(true)
  const config = getIdExpiryTileConfig(status, t)
  if (!config) return null
  const accent = theme.get('accent')
  return (
    <>
      {visible && (
        <>
          <InlineBanner
            {...config}
            containerStyle={{ borderRadius: 12 }}
            icon={<IdCardIcon />}
            onClose={() => setVisible(false)}
            testProps={testProps('IdExpiryBannerMessage')}
          />
          <Spacer size="md" />
        </>
      )}
      <ActionItem
        {...testProps('IdExpiryBanner')}
        shadow
        paddingHorizontal
        left={
          <Icon chip bgcolour={accent} colour={readableOn(accent, '#ffffff', 3)}>
            <IdCardIcon />
          </Icon>
        }
        middleText={t('codes.idExpiryBanner.updateIdNow')}
        onSelect={() => navigation.navigate(NAVIGATOR_DOC_VAULT)}
      />
      <Spacer size="md" />
    </>
  )
}
