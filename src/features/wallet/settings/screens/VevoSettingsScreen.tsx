import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useDispatch } from 'react-redux'
import { errorFloatingMessage, ListRow, Loaded, Page, Section, Sheet } from '@/core/components'
import {
  HelpIcon,
  LockIcon,
  LogOutIcon,
  RepeatIcon,
  StarIcon,
  UnlockIcon,
  WalletIcon,
} from '@/core/components/icons/drawings'
import { ReviewList } from '@/core/journey/ReviewList'
import { backToDashboard } from '@/core/navigation/navigationService'
import {
  ROUTE_VEVO_DEFAULT_WALLET,
  ROUTE_VEVO_ENTER_AUTO_TOP_UP_DETAILS,
  ROUTE_VEVO_FAQS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { withCountryCode } from '../../pay/payees'
import { resetInitError } from '../../sdk/init'
import { getVevoWalletProfile, terminateVevoAppInstance } from '../../sdk/requests'
import { CURRENCY } from '../../sdk/vevoEnums'
import { getAutoTopUpSettings } from '../../shared/channel'
import { usePaymentLimits, useVevoWalletData } from '../../shared/hooks'
import { VevoLockWalletSheet } from '../../shared/VevoLockWalletSheet'

const shownLimits = ['maxAmount', 'dailyLimit', 'leftToday', 'maxBalance'] as const

export default function VevoSettingsScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const [sheet, setSheet] = useState<'lock' | 'disconnect'>()
  const close = () => setSheet(undefined)
  const isLocked = useVevoWalletData().walletState === 'BLOCKED'
  const profile = useRead(getVevoWalletProfile).response
  const owner = [profile?.name?.firstName, profile?.name?.lastName].filter(Boolean).join(' ')
  const autoTopUp = useRead(getAutoTopUpSettings).response
  const limits = usePaymentLimits()
  const known = shownLimits.filter((name) => limits.response?.[name] !== undefined)

  return (
    <Page title={t('vevo.settings.headerTitle')}>
      <View>
        <ListRow
          icon={<WalletIcon />}
          title={owner || t('vevo digital wallet')}
          text={withCountryCode(profile?.mobileNumberInfo?.mobileNumber ?? '') || ' '}
        />
        <ListRow
          icon={<RepeatIcon />}
          title={t('vevo.autoTopUp.headerTitle')}
          value={autoTopUp?.autoTopUpEnabled && t(autoTopUp.autoTopUpEnabled === 'Y' ? 'vevo.on' : 'vevo.off')}
          onPress={() => navigation.navigate(ROUTE_VEVO_ENTER_AUTO_TOP_UP_DETAILS)}
        />
        <ListRow
          icon={<StarIcon />}
          title={t('vevo.defaultWallet.headerTitle')}
          value={profile && t(profile.isDefaultWallet ? 'common.yes' : 'common.no')}
          onPress={() => navigation.navigate(ROUTE_VEVO_DEFAULT_WALLET)}
        />
        <ListRow
          icon={isLocked ? <UnlockIcon /> : <LockIcon />}
          title={t(isLocked ? 'vevo.lockWallet.unlock.row' : 'vevo.lockWallet.lock.row')}
          onPress={() => setSheet('lock')}
        />
        <ListRow
          icon={<HelpIcon />}
          title={t('vevo.faqs.headerTitle')}
          onPress={() => navigation.navigate(ROUTE_VEVO_FAQS)}
        />
        <ListRow
          icon={<LogOutIcon />}
          title={t('vevo.settings.disconnect.row')}
          onPress={() => setSheet('disconnect')}
        />
      </View>
      {(!limits.response || known.length > 0) && (
        <Section title={t('vevo.settings.limits.title')}>
          <Loaded state={limits}>
            {(amounts) => (
              <ReviewList
                rows={known.map((name) => ({
                  label: t(`vevo.settings.limits.${name}`),
                  value: getCurrencyFormattedString(amounts[name], CURRENCY),
                }))}
              />
            )}
          </Loaded>
        </Section>
      )}
      {sheet === 'lock' && <VevoLockWalletSheet onDismiss={close} />}
      {sheet === 'disconnect' && <DisconnectSheet onDismiss={close} />}
    </Page>
  )
}

function DisconnectSheet({ onDismiss }: { onDismiss: () => void }) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { send, waiting } = useOrder(terminateVevoAppInstance, {
    onSuccess: () => {
      dispatch(resetInitError())
      backToDashboard()
    },
    onError: () => {
      onDismiss()
      errorFloatingMessage(dispatch, t('lable.somethingWentWrong'), true)
    },
  })
  return (
    <Sheet
      visible
      onDismiss={onDismiss}
      icon={<LogOutIcon />}
      title={t('vevo.settings.disconnect.title')}
      text={t('vevo.settings.disconnect.message')}
      secondary={{ label: t('common.notNow'), onPress: onDismiss }}
      action={{ label: t('vevo.settings.disconnect.primaryCta'), loading: waiting, onPress: () => send() }}
    />
  )
}
