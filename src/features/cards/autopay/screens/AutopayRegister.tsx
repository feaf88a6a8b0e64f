import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Button, Loaded, Page, PageFooter, Section, Sheet } from '@/core/components'
import { InfoIcon, RepeatIcon } from '@/core/components/icons/drawings'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { SourcePicker } from '@/core/journey/SourcePicker'
import { sourceId } from '@/core/journey/sources'
import { type ROUTE_CARD_AUTOPAY_REGISTER, ROUTE_CARD_INFO_VIEW, ROUTE_DASHBOARD } from '@/core/navigation/routeNames'
import { type ScreenProps, useNavigation } from '@/core/navigation/screenProps'
import { showMessage } from '@/core/navigation/showMessage'
import { useOrder } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { maskNumber } from '@/core/utils/masks'
import { usePayFrom } from '@/features/bills/usePayFrom'
import type { CardDetails } from '@/features/products/shared/types'
import { fetchSupLimit } from '../../control/state'
import { CardItem } from '../../shared/CardItems'
import { useListedCard } from '../../shared/hooks'
import { Bullets, OptionBoxes } from '../../shared/lists'
import { autopayOptionOf, AutopayOptions, registerAutopay } from '../state'

export default function AutopayRegister({ route }: ScreenProps<typeof ROUTE_CARD_AUTOPAY_REGISTER>) {
  const text = useSegmentTexts('productCreditCard.creditCards.maintainence.autopay')
  const { fromPayments, encryptedCardNumber } = route.params
  const listed = useListedCard(encryptedCardNumber)
  return (
    <Page title={text('title')}>
      <Loaded state={useRead(fetchSupLimit, { cardNumber: encryptedCardNumber })}>
        {(card) => <AutopayForm card={{ ...listed, ...card, encryptedCardNumber }} fromPayments={fromPayments} />}
      </Loaded>
    </Page>
  )
}

function AutopayForm({ card, fromPayments }: { card: CardDetails; fromPayments?: boolean }) {
  const { t } = useTranslation()
  const text = useSegmentTexts('productCreditCard.creditCards.maintainence.autopay')
  const navigation = useNavigation()
  const [option, setOption] = useState<string | undefined>(autopayOptionOf(card))
  const [isExplained, setIsExplained] = useState(false)
  const { source, picker } = usePayFrom({ ccPayments: true, preselected: card.recoveryAccount })
  const { send, waiting } = useOrder(registerAutopay, {
    lost: fromPayments ? undefined : { btnText: text('seeCard'), navTo: ROUTE_CARD_INFO_VIEW },
    onSuccess: (_, { autoRecoveryOption, recoveryAccount }) =>
      showMessage(navigation, {
        variant: 'success',
        heading: text('successTitle'),
        subHeading: text(autoRecoveryOption === AutopayOptions.MIN_DUE ? 'successMinimum' : 'successTotal', {
          account: maskNumber(recoveryAccount),
        }),
        btnText: t('common.done'),
        ...(fromPayments && { navTo: ROUTE_DASHBOARD }),
      }),
  })
  const order = option &&
    source && {
      cardNumber: card.encryptedCardNumber ?? '',
      autoRecoveryOption: option,
      recoveryAccount: sourceId(source),
    }
  return (
    <>
      <CardItem item={card} />
      <Section title={text('howMuchLikeToPayLabel')}>
        <OptionBoxes<string>
          options={[
            { id: AutopayOptions.MIN_DUE, label: text('autopayOption1') },
            { id: AutopayOptions.TOTAL_OUTSTANDING, label: text('autopayOption2') },
          ]}
          value={option}
          onChange={setOption}
        />
      </Section>
      <SourcePicker {...picker} />
      <Button link icon={<InfoIcon />} onPress={() => setIsExplained(true)}>
        {text('howDoesWorkLabel')}
      </Button>
      <Sheet
        visible={isExplained}
        onDismiss={() => setIsExplained(false)}
        action={{ label: t('common.gotIt'), onPress: () => setIsExplained(false) }}
        icon={<RepeatIcon />}
        title={text('howDoesWorkLabel')}
        text={text('howDoesWorkDescription')}
      >
        <Bullets lines={[text('helperText1'), text('helperText2')]} />
      </Sheet>
      <PageFooter
        action={{ label: text('save'), onPress: () => order && send(order), disabled: !order, loading: waiting }}
      />
    </>
  )
}
