import { useState } from 'react'
import { Page, TextField } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { ConsentLine } from '@/core/journey/ConsentLine'
import { ReviewList } from '@/core/journey/ReviewList'
import { useKept } from '@/core/navigation/answers'
import {
  ROUTE_CASA_TAVRINOR_BOOK_CERTIFICATE,
  ROUTE_CASA_TAVRINOR_INCONCLUSION_BOOK_CERTIFICATE,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { AccountSelectWithModal, useAccountChoice } from '../../shared/AccountSelectWithModal'
import { useSegment } from '../../shared/segment'
import { RenderTAndC, RenderVTCTAndC } from '../../shared/termsLinks'
import { CERTIFICATE_PRICE, valueOf } from '../state'

const CURRENCY = 'AED'
const MOST_AT_ONCE = 500

export default function TavrinorBookCertificateScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CASA_TAVRINOR_BOOK_CERTIFICATE>) {
  const { encashItemData: group } = route.params
  const text = useTexts(group ? 'codes.casa.tavrinor.encashment' : 'codes.casa.tavrinor.bookcertificate')
  const common = useTexts('codes.casa.common')
  const { segment } = useSegment()
  const most = group ? Number(group.noOfCertificates) : MOST_AT_ONCE
  const [count, setCount] = useKept(group?.certificateStartNum ?? 'new certificates', 'count', String(group ? most : 1))
  const [isAgreed, setIsAgreed] = useState(Boolean(group))
  const noOfCertificates = Number(count)
  const isCounted = noOfCertificates >= 1 && noOfCertificates <= most
  const price = group ? valueOf(group) / most : CERTIFICATE_PRICE
  const amount = isCounted ? Number((noOfCertificates * price).toFixed(2)) : 0
  const { account, isLow, chooser } = useAccountChoice({
    dealCurrency: CURRENCY,
    suggested: true,
    needs: group ? undefined : amount,
  })
  const goOn = () =>
    account &&
    navigation.navigate(ROUTE_CASA_TAVRINOR_INCONCLUSION_BOOK_CERTIFICATE, {
      encashItemData: group,
      noOfCertificates,
      amount,
      accountNumber: account.accountNo,
    })
  return (
    <Page
      title={text('heading')}
      heading={text('title')}
      action={{ label: text('next'), onPress: goOn, disabled: !isCounted || !account || isLow || !isAgreed }}
    >
      <TextField
        label={text('count')}
        format="whole"
        maxLength={4}
        value={count}
        onChangeText={setCount}
        error={!isCounted && text('countError', { most })}
      />
      <ReviewList
        rows={[
          { label: text('price'), value: getCurrencyFormattedString(price, CURRENCY) },
          { label: text('total'), value: getCurrencyFormattedString(amount, CURRENCY), strong: true },
        ]}
      />
      <AccountSelectWithModal {...chooser} headingText={text('account')} />
      {!group && (
        <ConsentLine
          value={isAgreed}
          onChange={setIsAgreed}
          text={common('vtcConsentCheckBoxText')}
          links={{ terms: RenderVTCTAndC(segment) || RenderTAndC(segment) }}
        />
      )}
    </Page>
  )
}
