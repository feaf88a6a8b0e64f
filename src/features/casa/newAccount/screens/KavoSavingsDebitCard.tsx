import { useState } from 'react'
import { InfoMessageRow, Page, Section, Sheet } from '@/core/components'
import { BasketIcon, CardIcon, CashIcon } from '@/core/components/icons/drawings'
import type { KeyIn } from '@/core/i18n/textKeys'
import { useTexts } from '@/core/i18n/useTexts'
import { ReviewList } from '@/core/journey/ReviewList'
import { CUSTOMER, useKept } from '@/core/navigation/answers'
import { ROUTE_CASA_KAVO_SAVINGS_ACCOUNT_ID } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { IconTextList } from '../../shared/cards'
import { useConsents } from '../../shared/consents'
import { useSegment } from '../../shared/segment'
import { RenderKavoTAndC } from '../../shared/termsLinks'
import { DebitCardChoice } from '../components/DebitCardChoice'

const kavoDebitCardImage = 'cards/front/UDKAVO.png'
const goldTier = ['CONV_GOLD', 'CONV_PRIVATE', 'ISL_GOLD', 'ISLAMIC_GOLD']
const namedTiers: Record<string, 'gold' | 'private' | undefined> = {
  CONV_GOLD: 'gold',
  CONV_PRIVATE: 'private',
  CONV_PVT: 'private',
}

export default function KavoSavingsDebitCard({ navigation }: ScreenProps) {
  const text = useTexts('codes.casa.products.kavoSavingsAccount.debitCardScreen')
  const { segment } = useSegment()
  const [isWanted, setIsWanted] = useKept<boolean>(CUSTOMER, 'isWanted')
  const [sheet, setSheet] = useState<'limits' | 'secondThoughts'>()
  const { isGiven, boxes } = useConsents({ terms: RenderKavoTAndC })
  const limit = (key: KeyIn<'codes.casa.products.kavoSavingsAccount.debitCardScreen.CONV'>) =>
    text(`${goldTier.includes(segment) ? 'GOLD' : 'CONV'}.${key}`)
  const tier = namedTiers[segment]
  const close = () => setSheet(undefined)
  const goOn = (debitCardOpted: boolean) => {
    close()
    navigation.navigate(ROUTE_CASA_KAVO_SAVINGS_ACCOUNT_ID, { debitCardOpted })
  }
  const takeCard = () => {
    setIsWanted(true)
    close()
  }
  return (
    <Page
      title={text('heading')}
      heading={text('title')}
      footer={boxes}
      action={{
        label: text('nextButton'),
        onPress: () => setSheet(isWanted ? 'limits' : 'secondThoughts'),
        disabled: !isGiven || isWanted === undefined,
      }}
    >
      <DebitCardChoice text={text} value={isWanted} onChange={setIsWanted} picture={kavoDebitCardImage} />
      <Sheet
        visible={sheet === 'limits'}
        onDismiss={close}
        title={text('greatChoice')}
        text={text('kavoDebitCardLimitsTitle', { segment: tier ? text(`tiers.${tier}`) : '' }).replace('  ', ' ')}
        action={{ label: text('nextButton'), onPress: () => goOn(true) }}
      >
        <Section title={text('debitCardDailyLimits')}>
          <ReviewList
            rows={[
              { label: text('purchase'), value: limit('availableBalanceUpperLimit'), note: limit('uptoTransactions') },
              {
                label: text('cashWithdrawal'),
                value: limit('availableBalanceAccountUpperLimit'),
                note: limit('uptoTransactions20'),
              },
            ]}
          />
        </Section>
        <InfoMessageRow
          infoMessage={`${text('limitsMayApplyOnNonVelmora')} ${text('canChooseToSetLowerDailyLimits')}`}
        />
      </Sheet>
      <Sheet
        visible={sheet === 'secondThoughts'}
        onDismiss={close}
        icon={<CardIcon />}
        title={text('reConfirmationButtonSecondary')}
        text={text('debitCardNeededInformationBodyText')}
        action={{ label: text('debitCardNeededConfirmation'), onPress: takeCard }}
        secondary={{ label: text('debitCardConfirmationModalOption2'), onPress: () => goOn(false) }}
      >
        <IconTextList
          rows={[
            { icon: <CashIcon />, text: text('accessCashConvenientlyInternational') },
            { icon: <BasketIcon />, text: text('purchaseAccountTitle') },
          ]}
        />
      </Sheet>
    </Page>
  )
}
