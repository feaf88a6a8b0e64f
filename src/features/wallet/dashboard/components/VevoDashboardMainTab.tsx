import { type ReactElement, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { ClickEventCodes } from '@/core/analytics/clickEvents'
import { reportClick } from '@/core/analytics/reportClick'
import { Button, Icon, InfoMessageRow, ListRow, Text, Touchable } from '@/core/components'
import type { DrawingProps } from '@/core/components/icons/drawing'
import {
  BankIcon,
  HelpIcon,
  LockIcon,
  PlusIcon,
  QrCodeIcon,
  ScanIcon,
  SendIcon,
  UnlockIcon,
} from '@/core/components/icons/drawings'
import { spacing } from '@/core/components/spacing/Spacer'
import type { KeyIn } from '@/core/i18n/textKeys'
import { navigate } from '@/core/navigation/navigationService'
import {
  ROUTE_VEVO_FAQS,
  ROUTE_VEVO_PAY_BY_QR_CODE_ENTER_MONEY,
  ROUTE_VEVO_TOP_UP_SELECT_AMOUNT,
  ROUTE_VEVO_WITHDRAW_SELECT_AMOUNT,
} from '@/core/navigation/routeNames'
import { useVevoQrScan } from '../../pay/useVevoQrScan'
import { type BalanceState, useVevoInitStatus, useVevoWalletData } from '../../shared/hooks'
import { VevoLockWalletSheet } from '../../shared/VevoLockWalletSheet'
import { type OptionRoute, VevoBiometricPopup, VevoReceiveMoneySheet, VevoSendMoneySheet } from '../sheets'
import { BalanceCard } from './BalanceCard'

type Tile = { id: KeyIn<'vevo.dashboard.tab1'>; icon: ReactElement<DrawingProps>; event: string; onPress: () => void }

export function VevoDashboardMainTab({ balance }: { balance: BalanceState }) {
  const { t } = useTranslation()
  const [sheet, setSheet] = useState<'send' | 'receive' | 'lock' | 'biometrics'>()
  const { biometricSupportedDevice, biometricRegistered } = useVevoInitStatus()
  const isLocked = useVevoWalletData().walletState === 'BLOCKED'
  const { makeQrPayment, isScanning } = useVevoQrScan()

  const close = () => setSheet(undefined)
  const open = (route: OptionRoute) => {
    close()
    // This journey starts with a scan.
    if (route === ROUTE_VEVO_PAY_BY_QR_CODE_ENTER_MONEY) makeQrPayment()
    else navigate(route)
  }
  /** Starts a payment. It has to be confirmed by face or finger, so a phone without biometrics gets a sheet instead. */
  const toPay = (begin: () => void) => () =>
    biometricSupportedDevice && biometricRegistered ? begin() : setSheet('biometrics')

  const tiles: Tile[] = [
    {
      id: 'topUp',
      icon: <PlusIcon />,
      event: ClickEventCodes.VEVO_TOPUP,
      onPress: () => navigate(ROUTE_VEVO_TOP_UP_SELECT_AMOUNT),
    },
    { id: 'send', icon: <SendIcon />, event: ClickEventCodes.VEVO_SENDMONEY, onPress: toPay(() => setSheet('send')) },
    {
      id: 'receive',
      icon: <QrCodeIcon />,
      event: ClickEventCodes.VEVO_RECEIVEMONEY,
      onPress: () => setSheet('receive'),
    },
    {
      id: 'withdraw',
      icon: <BankIcon />,
      event: ClickEventCodes.VEVO_WITHDRAW,
      onPress: () => navigate(ROUTE_VEVO_WITHDRAW_SELECT_AMOUNT),
    },
  ]

  return (
    <>
      <BalanceCard balance={balance} />
      {isLocked && <InfoMessageRow infoMessage={t('vevo.dashboard.locked')} />}
      <View style={styles.tiles}>
        {tiles.map((tile) => (
          <VevoDashboardActionTile key={tile.id} {...tile} restricted={isLocked} />
        ))}
      </View>
      <Button
        icon={<ScanIcon />}
        disabled={isLocked}
        loading={isScanning}
        analyticsId={ClickEventCodes.VEVO_SCAN_PAY}
        onPress={toPay(makeQrPayment)}
      >
        {t('vevo.dashboard.tab1.scanCta')}
      </Button>
      <View>
        <ListRow
          icon={isLocked ? <UnlockIcon /> : <LockIcon />}
          title={t(isLocked ? 'vevo.lockWallet.unlock.row' : 'vevo.lockWallet.lock.row')}
          onPress={() => setSheet('lock')}
        />
        <ListRow icon={<HelpIcon />} title={t('vevo.faqs.headerTitle')} onPress={() => navigate(ROUTE_VEVO_FAQS)} />
      </View>

      <VevoSendMoneySheet visible={sheet === 'send'} onDismiss={close} onSelect={open} />
      <VevoReceiveMoneySheet visible={sheet === 'receive'} onDismiss={close} onSelect={open} />
      {sheet === 'lock' && <VevoLockWalletSheet onDismiss={close} />}
      {sheet === 'biometrics' && <VevoBiometricPopup onDismiss={close} />}
    </>
  )
}

function VevoDashboardActionTile({ id, icon, event, onPress, restricted }: Tile & { restricted: boolean }) {
  const { t } = useTranslation()
  const press = () => {
    reportClick(event)
    onPress()
  }
  return (
    <Touchable
      testID={`item${id}`}
      disabled={restricted}
      onPress={press}
      style={[styles.tile, restricted && styles.off]}
    >
      <Icon chip chipSize={52}>
        {icon}
      </Icon>
      <Text align="center" variant="paragraph5" grey={restricted}>
        {t(`vevo.dashboard.tab1.${id}`)}
      </Text>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', paddingVertical: spacing.sm },
  tile: { flex: 1, alignItems: 'center', gap: spacing.sm },
  off: { opacity: 0.5 },
})
