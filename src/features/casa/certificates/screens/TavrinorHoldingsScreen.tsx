import { View } from 'react-native'
import { Icon, ListRow, Page, Section, Text } from '@/core/components'
import { CertificateIcon, GiftIcon } from '@/core/components/icons/drawings'
import { useTexts } from '@/core/i18n/useTexts'
import { SummaryAmount } from '@/core/journey/ReviewList'
import {
  ROUTE_CASA_ERROR_SCREEN,
  ROUTE_CASA_TAVRINOR_BOOK_CERTIFICATE,
  ROUTE_CASA_TAVRINOR_ENCASH_CERTIFICATES,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { ActionKeys } from '@/core/session/actionKeys'
import { useEntitlement } from '@/core/session/useEntitlement'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useRead } from '@/core/state/useRead'
import { useRefetchStored } from '@/core/state/useRefetchWhenStale'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { type DateInput, getFormattedDate } from '@/core/utils/dates'
import { InfoCard } from '../../shared/cards'
import { errorDataOf } from '../../shared/errorCodes'
import { getVM, nextDrawDate } from '../state'
import { useCounted } from '../useCounted'

function NextDrawCard({ day }: { day: DateInput }) {
  const text = useTexts('codes.casa.tavrinor.holecertificates')
  const date = getFormattedDate(day)
  if (!date) return null
  return (
    <InfoCard
      mark={
        <Icon>
          <GiftIcon />
        </Icon>
      }
      title={date}
    >
      <Text grey>{text('nextDraw')}</Text>
    </InfoCard>
  )
}

export default function TavrinorHoldingsScreen({ navigation }: ScreenProps) {
  const text = useTexts('codes.casa.tavrinor.holecertificates')
  const { holeData, typeListFilter = [] } = useAppSelector((state) => state.casa.getVM.response) ?? {}
  useRefetchStored(getVM)
  const counted = useCounted()
  const mayBuy = !useEntitlement().isActionRestricted(ActionKeys.VELMORATAVINOR_APPLY)
  const nextDraw = useRead(nextDrawDate, undefined, {
    onError: ({ errorCode }) =>
      // Only the date is missing, so `canTryAgain` adds a button back to this page: iPhones have no back key.
      navigation.navigate(ROUTE_CASA_ERROR_SCREEN, {
        errorData: { ...errorDataOf(errorCode ?? ''), canTryAgain: true },
      }),
  })
  return (
    <Page
      title={text('heading')}
      action={
        mayBuy && {
          label: text('buttonLabel'),
          onPress: () => navigation.navigate(ROUTE_CASA_TAVRINOR_BOOK_CERTIFICATE),
        }
      }
    >
      <View>
        <SummaryAmount caption={text('totalInested')} amount={holeData?.totalAmount} currency="AED" />
        {holeData?.exVmCert !== undefined && (
          <Text grey align="center">{`${text('youHaveATotal')} ${counted(holeData.exVmCert)}`}</Text>
        )}
      </View>
      <NextDrawCard day={nextDraw.response} />
      <Section gap="none">
        {typeListFilter.map((item, at) => (
          <ListRow
            key={at}
            icon={<CertificateIcon />}
            title={counted(item.noOfCertificates)}
            text={getCurrencyFormattedString(item.transactionAmount, 'AED')}
            onPress={() => navigation.navigate(ROUTE_CASA_TAVRINOR_ENCASH_CERTIFICATES, { item })}
          />
        ))}
      </Section>
    </Page>
  )
}
