import { useTranslation } from 'react-i18next'
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native'
import { FailedState, Loaded, Page, useForm } from '@/core/components'
import { Bone, Skeleton } from '@/core/components/loaders/Skeleton'
import { MessageBlock } from '@/core/components/messages/MessageBlock'
import { GUTTER } from '@/core/components/scales'
import { AmountField } from '@/core/journey/AmountField'
import { amountProblem } from '@/core/journey/amountRules'
import { SummaryAmount } from '@/core/journey/ReviewList'
import { ROUTE_VEVO_SHOW_QR_CODE } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { backToWallet } from '../backToWallet'
import { VevoLogo } from '../components/pictures'
import { generateQrCodeVevo } from '../sdk/requests'
import { CURRENCY, CURRENCY_CODE } from '../sdk/vevoEnums'
import '../texts'

const range = { currency: CURRENCY, min: 1, max: 10_000 }

export function VevoReceiveAmountScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const form = useForm(
    { amount: '' },
    { amount: (amount) => amountProblem(amount, range) && t('Please enter a value between AED 1.00 and AED 10000.00') },
  )
  return (
    <Page
      title={t('vevo.receiveMoney.headerTitle')}
      heading={t('vevo.receiveMoney.heading')}
      footer={<VevoLogo />}
      action={{
        label: t('vevo.receiveMoney.bottomCta'),
        disabled: !(Number(form.values.amount) >= range.min),
        onPress: form.submit(({ amount }) => navigation.navigate(ROUTE_VEVO_SHOW_QR_CODE, { requestedAmount: amount })),
      }}
    >
      <AmountField label={t('vevo.receiveMoney.inputLabel')} {...range} {...form.text('amount')} />
    </Page>
  )
}

const LARGEST = 320

export function VevoShowQrScreen({ route }: ScreenProps<typeof ROUTE_VEVO_SHOW_QR_CODE>) {
  const { requestedAmount } = route.params
  const { t } = useTranslation()
  const { width, height } = useWindowDimensions()
  const side = Math.min(LARGEST, width - 2 * GUTTER, height * 0.4)
  const code = useRead(generateQrCodeVevo, { transactionAmount: Number(requestedAmount || 0), currency: CURRENCY_CODE })
  const skeleton = (
    <Skeleton>
      <Bone style={{ width: side, height: side }} />
    </Skeleton>
  )
  return (
    <Page
      title={t('vevo.receiveMoney.headerTitle')}
      footer={<VevoLogo />}
      action={{ label: t('vevo.receiveMoney.showQr.bottomCta'), onPress: backToWallet }}
      isTextOnly
    >
      {code.error ? (
        <FailedState title={t('lable.somethingWentWrong')} onRetry={code.retry} />
      ) : (
        <>
          {!!requestedAmount && (
            <SummaryAmount
              caption={t('vevo.receiveMoney.showQr.heading')}
              amount={requestedAmount}
              currency={CURRENCY}
            />
          )}
          <View style={styles.code}>
            <Loaded state={code} skeleton={skeleton}>
              {(png) => (
                <Image
                  accessibilityLabel={t('vevo.receiveMoney.showQr.picture')}
                  source={{ uri: `data:image/png;base64,${png}` }}
                  resizeMode="contain"
                  style={{ width: side, height: side }}
                />
              )}
            </Loaded>
          </View>
          <MessageBlock
            centered
            titleVariant="subtitle2Bold"
            textVariant="paragraph4"
            title={t('vevo.receiveMoney.showQr.messageHeading')}
            text={t('vevo.receiveMoney.showQr.message')}
          />
        </>
      )}
    </Page>
  )
}

const styles = StyleSheet.create({ code: { alignItems: 'center' } })
