import { useTranslation } from 'react-i18next'
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native'
import { ErrorState, Loaded, Page } from '@/core/components'
import { Bone, Skeleton } from '@/core/components/loaders/Skeleton'
import { MessageBlock } from '@/core/components/messages/MessageBlock'
import { GUTTER } from '@/core/components/scales'
import { SummaryAmount } from '@/core/journey/ReviewList'
import { ROUTE_VEVO_SHOW_QR_CODE } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { generateQrCodeVevo } from '../../sdk/requests'
import { CURRENCY, CURRENCY_CODE } from '../../sdk/vevoEnums'
import { backToWallet } from '../../shared/backToWallet'
import { VevoLogo } from '../../shared/pictures'

const LARGEST = 320

export default function VevoShowQrScreen({ route }: ScreenProps<typeof ROUTE_VEVO_SHOW_QR_CODE>) {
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
        <ErrorState title={t('lable.somethingWentWrong')} onRetry={code.retry} />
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
