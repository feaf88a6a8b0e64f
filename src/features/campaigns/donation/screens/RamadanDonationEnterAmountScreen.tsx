import { useTranslation } from 'react-i18next'
import { ClickEventCodes } from '@/core/analytics/clickEvents'
import { ListRow, Page } from '@/core/components'
import { BasketIcon } from '@/core/components/icons/drawings'
import { useTexts } from '@/core/i18n/useTexts'
import { AmountField } from '@/core/journey/AmountField'
import { Pills } from '@/core/journey/Pills'
import { CUSTOMER, useKept } from '@/core/navigation/answers'
import { ROUTE_RAMADAN_DONATION_ENTERCOUNT } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { campaignUrl, Drawing } from '../../shared/pictures'
import { getDonateMoneyAmountSelectors, limitError, LIMITS, OTHERS_VALUE, PACKET_PRICE } from '../amounts'
import { currency, DonationSource } from '../components/DonationSource'

const packet = <Drawing uri={campaignUrl('pakFloodRelief/packet.svg')} height={112} />

export default function RamadanDonationEnterAmountScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const text = useTexts('codes.oza.ramadanDonation.selectAmount')
  const [choice, setChoice] = useKept(CUSTOMER, 'choice', '50')
  const [typed, setTyped] = useKept(CUSTOMER, 'typed', '')
  const isTyped = choice === OTHERS_VALUE
  return (
    <Page
      title={t('codes.oza.ramadanDonation.landing.header')}
      picture={packet}
      heading={text('title')}
      intro={text('intro')}
    >
      <Pills
        label={text('title')}
        options={getDonateMoneyAmountSelectors(t)}
        textOf={(option) => option.text}
        isChosen={({ value }) => value === choice}
        onChoose={({ value }) => setChoice(value)}
      />
      {isTyped && (
        <AmountField
          autoFocus
          currency={currency}
          {...LIMITS}
          value={typed}
          onChangeText={setTyped}
          error={typed && limitError(t, typed)}
        />
      )}
      <DonationSource amount={isTyped ? typed : choice}>
        {(source) =>
          PACKET_PRICE > 0 && (
            <ListRow
              icon={<BasketIcon />}
              title={text('packets')}
              text={t('codes.oza.ramadanDonation.selectCount.price', { amount: PACKET_PRICE })}
              analyticsId={ClickEventCodes.RAMADAN_BOXES_DONATION}
              onPress={() => navigation.navigate(ROUTE_RAMADAN_DONATION_ENTERCOUNT, { source })}
            />
          )
        }
      </DonationSource>
    </Page>
  )
}
