import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useDispatch } from 'react-redux'
import {
  EmptyState,
  errorFloatingMessage,
  ListRow,
  Loaded,
  Page,
  PageFooter,
  Section,
  successFloatingMessage,
  warningFloatingMessage,
} from '@/core/components'
import { CheckIcon, StarIcon, WalletIcon } from '@/core/components/icons/drawings'
import { useTexts } from '@/core/i18n/useTexts'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { getVevoWalletProfile, getVevoWallets, setAsVevoDefaultWallet } from '../../sdk/requests'
import { backToWallet } from '../../shared/backToWallet'
import { WalletIllustration } from '../../shared/pictures'

export default function VevoDefaultWalletScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const text = useTexts('vevo.defaultWallet')
  const dispatch = useDispatch()
  const profile = useRead(getVevoWalletProfile)
  const wallets = useRead(getVevoWallets).response ?? []
  const { send, waiting } = useOrder(setAsVevoDefaultWallet, {
    onSuccess: () => {
      navigation.goBack()
      successFloatingMessage(dispatch, text('successFloatingMessage'), true)
    },
    onError: () => {
      navigation.goBack()
      errorFloatingMessage(dispatch, text('errorFloatingMessage'), true)
    },
    // The settings show which wallet is the default now.
    onLost: () => {
      navigation.goBack()
      warningFloatingMessage(dispatch, t('vevo.settings.lost'), true)
    },
  })
  const back = { label: text('bottomCta'), disabled: waiting, onPress: backToWallet }

  return (
    <Page title={text('headerTitle')} isTextOnly>
      <Loaded state={profile}>
        {({ isDefaultWallet }) => {
          const variant = isDefaultWallet ? 'default' : 'notDefault'
          return (
            <>
              <EmptyState
                picture={<WalletIllustration width={180} sign={isDefaultWallet ? <CheckIcon /> : <StarIcon />} />}
                title={text(`${variant}.introHeading`)}
                text={text(`${variant}.intro1`)}
              />
              {wallets.length > 1 && (
                <Section title={text('wallets')}>
                  <View>
                    {wallets.map((wallet) => (
                      <ListRow
                        key={wallet.walletId}
                        icon={<WalletIcon />}
                        title={wallet.bankName}
                        text={`\u2066${wallet.pseudoPan}\u2069`}
                        value={wallet.isDefaultWallet && text('isDefault')}
                      />
                    ))}
                  </View>
                </Section>
              )}
              {isDefaultWallet ? (
                <PageFooter action={back} />
              ) : (
                <PageFooter
                  secondary={back}
                  action={{ label: text('notDefault.secondaryCta'), loading: waiting, onPress: () => send() }}
                />
              )}
            </>
          )
        }}
      </Loaded>
    </Page>
  )
}
