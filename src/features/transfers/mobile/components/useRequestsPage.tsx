import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Icon, Text } from '@/core/components'
import { HeaderButton } from '@/core/components/headers/HeaderButton'
import { MoreIcon, SettingsIcon } from '@/core/components/icons/drawings'
import { OverlayActionMenu } from '@/core/components/sheets/OverlayActionMenu'
import { ROUTE_M2M_GENERATION_ENTER_MOBILE, ROUTE_M2M_SETTINGS } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { ActionKeys } from '@/core/session/actionKeys'
import { useEntitlement } from '@/core/session/useEntitlement'
import { isAEDActiveAccountPresent } from '@/features/products/shared/productUtilities'
import { useSourceAccountList } from '../useSourceAccountList'

function Menu() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const [isOpen, setIsOpen] = useState(false)
  const openSettings = () => {
    setIsOpen(false)
    navigation.navigate(ROUTE_M2M_SETTINGS)
  }
  const icon = (
    <Icon chip>
      <SettingsIcon />
    </Icon>
  )
  return (
    <>
      <HeaderButton label={t('kit.menu')} onPress={() => setIsOpen(true)}>
        <MoreIcon />
      </HeaderButton>
      {isOpen && (
        <OverlayActionMenu
          data={[{ title: t('global.settings'), icon }]}
          onItemSelected={openSettings}
          onDismiss={() => setIsOpen(false)}
        />
      )}
    </>
  )
}

/** The header and the button that the welcome and the list of transfers share. */
export function useRequestsPage(from?: string) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { isActionRestricted } = useEntitlement()
  const { listing, accounts } = useSourceAccountList()
  const maySend = !isActionRestricted(ActionKeys.MONEYTRANSFER_M2M_REQUEST)
  const lacksAccount = maySend && Boolean(listing.response) && !isAEDActiveAccountPresent(accounts)
  return {
    title: t('moneyTransfer.m2m.generating.headerTitle'),
    headerRight: <Menu />,
    footer: lacksAccount && (
      <Text grey align="center" variant="paragraph5">
        {t('moneyTransfer.m2m.generating.needsAccount')}
      </Text>
    ),
    action: maySend && {
      label: t('moneyTransfer.m2m.generating.transactionListCta'),
      disabled: lacksAccount,
      onPress: () => navigation.navigate(ROUTE_M2M_GENERATION_ENTER_MOBILE, { from }),
    },
  }
}
