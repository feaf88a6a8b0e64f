import { View } from 'react-native'
import { Icon, ListRow, LogoLoader, Page, Section, Text } from '@/core/components'
import { CertificateIcon, GiftIcon, ShieldIcon, WalletIcon } from '@/core/components/icons/drawings'
import { useTexts } from '@/core/i18n/useTexts'
import { ReviewList, SummaryAmount } from '@/core/journey/ReviewList'
import {
  ROUTE_CASA_ERROR_SCREEN,
  ROUTE_CASA_TAVRINOR_BOOK_CERTIFICATE,
  ROUTE_CASA_TAVRINOR_CERTIFICATE,
  ROUTE_CASA_TAVRINOR_ENCASH_CERTIFICATES,
  ROUTE_CASA_TAVRINOR_HOLE_CERTIFICATES,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useSession } from '@/core/session/useSession'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useRead } from '@/core/state/useRead'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { type DateInput, getFormattedDate } from '@/core/utils/dates'
import { IconTextList, InfoCard } from '../shared/cards'
import { errorDataOf } from '../shared/errorCodes'
import { type CertificateGroup, getVM, isHeld, nextDrawDate, valueOf } from './state'
import './texts'

export function VtcStatusCheckScreen({ navigation }: ScreenProps) {
  useRead(getVM, undefined, {
    onSuccess: ({ typeListFilter }) =>
      navigation.replace(
        typeListFilter.length ? ROUTE_CASA_TAVRINOR_HOLE_CERTIFICATES : ROUTE_CASA_TAVRINOR_CERTIFICATE,
      ),
    onError: ({ errorCode }) =>
      navigation.replace(ROUTE_CASA_ERROR_SCREEN, { errorData: errorDataOf(errorCode ?? '') }),
  })
  return <LogoLoader />
}

export function TavrinorCertificateIntroScreen({ navigation }: ScreenProps) {
  const text = useTexts('codes.casa.tavrinor.certificate')
  const TavrinorBenefitsList = [CertificateIcon, GiftIcon, ShieldIcon, WalletIcon].map((Drawing, at) => ({
    icon: <Drawing />,
    text: text(`list.${at + 1}`),
  }))
  return (
    <Page
      title={text('heading')}
      heading={text('title')}
      intro={text('subTitle')}
      action={{ label: text('buttonLabel'), onPress: () => navigation.navigate(ROUTE_CASA_TAVRINOR_BOOK_CERTIFICATE) }}
    >
      <IconTextList rows={TavrinorBenefitsList} />
    </Page>
  )
}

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

function useCounted() {
  const text = useTexts('codes.casa.tavrinor.holecertificates')
  return (count: CertificateGroup['noOfCertificates']) => text('certificates', { count: Number(count ?? 0) })
}

export function TavrinorHoldingsScreen({ navigation }: ScreenProps) {
  const text = useTexts('codes.casa.tavrinor.holecertificates')
  const { holeData, typeListFilter = [] } = useAppSelector((state) => state.casa.getVM.response) ?? {}
  const counted = useCounted()
  const nextDraw = useRead(nextDrawDate, undefined, {
    onError: ({ errorCode }) =>
      navigation.navigate(ROUTE_CASA_ERROR_SCREEN, { errorData: errorDataOf(errorCode ?? '') }),
  })
  return (
    <Page
      title={text('heading')}
      action={{ label: text('buttonLabel'), onPress: () => navigation.navigate(ROUTE_CASA_TAVRINOR_BOOK_CERTIFICATE) }}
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

export function TavrinorEncashScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CASA_TAVRINOR_ENCASH_CERTIFICATES>) {
  const text = useTexts('codes.casa.tavrinor.encashCertificates')
  const counted = useCounted()
  const { item = {} } = route.params
  return (
    <Page
      title={text('heading')}
      action={{
        label: text('encashCertificates'),
        onPress: () => navigation.navigate(ROUTE_CASA_TAVRINOR_BOOK_CERTIFICATE, { encashItemData: item }),
        disabled: !isHeld(item),
      }}
    >
      <View>
        <SummaryAmount caption={text('certVal')} amount={valueOf(item)} currency="AED" />
        <Text grey align="center">{`${text('youHave')} ${counted(item.noOfCertificates)}`}</Text>
      </View>
      <CertificateDetailsCard itemData={item} />
    </Page>
  )
}

function CertificateDetailsCard({ itemData: item }: { itemData: CertificateGroup }) {
  const text = useTexts('codes.casa.tavrinor.encashCertificates')
  const { fullName } = useSession().sessionInfo
  return (
    <Section title={text('certDetails')}>
      <ReviewList
        rows={[
          {
            label: text('certRange'),
            value: [item.certificateStartNum, item.certificateEndNum].filter(Boolean).join(' - '),
          },
          { label: text('certHolderName'), value: fullName },
          { label: text('status'), value: text(isHeld(item) ? 'active' : 'notActive'), positive: isHeld(item) },
          { label: text('noOfCertificates'), value: item.noOfCertificates },
          { label: text('issueDate'), value: getFormattedDate(item.issueDate) },
        ]}
      />
    </Section>
  )
}
