import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { ListRow, Page, Text } from '@/core/components'
import { BillIcon, CardIcon, CheckIcon, GiftIcon, PiggyBankIcon, TransferIcon } from '@/core/components/icons/drawings'
import { BenefitRow } from '@/core/components/lists/BenefitRow'
import { spacing } from '@/core/components/spacing/Spacer'
import { ReviewList } from '@/core/journey/ReviewList'
import { ROUTE_CASA_ONBOARDING_EARLY_BIRD_CASHBACK } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { numbered } from '../benefits'
import { OzaProducts } from '../productSelectionHelpers'

const drawings = [GiftIcon, CardIcon, TransferIcon, PiggyBankIcon, BillIcon]

const Benefit = ({ at, ...row }: { at: number; title?: string; text: string }) => {
  const Drawing = drawings[at] ?? CheckIcon
  return <BenefitRow icon={<Drawing />} {...row} />
}

export function OzaProductBenefits({ product }: { product: 'ozaSmart' | 'ozaSalaried' }) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const isSmart = product === OzaProducts.OZA_SMART
  const texts = isSmart
    ? 'codes.casa.onboarding.productSelection.ozaSmart'
    : 'codes.casa.onboarding.productSelection.ozaSalaried'
  const [first = '', ...rest] = numbered(`${texts}.benefit`, isSmart ? 4 : 3).map((key) => t(key))
  const inAed = t('codes.casa.onboarding.productSelection.ozaSalaried.inAED')
  const cashback = [
    {
      label: `${t('codes.casa.onboarding.productSelection.ozaSalaried.salaryBand')} ${inAed}`,
      value: `${t('codes.casa.onboarding.productSelection.ozaSalaried.cashback')} ${inAed}`,
    },
    ...numbered('codes.casa.onboarding.productSelection.ozaSalaried.subBene', 4).map((band) => ({
      label: t(`${band}.left`),
      value: t(`${band}.right`),
    })),
  ]
  return (
    <View style={styles.list}>
      {isSmart ? (
        <ListRow
          icon={<GiftIcon />}
          title={first}
          onPress={() => navigation.navigate(ROUTE_CASA_ONBOARDING_EARLY_BIRD_CASHBACK)}
        />
      ) : (
        <>
          <Benefit at={0} text={first} />
          <ReviewList rows={cashback} />
        </>
      )}
      {rest.map((text, at) => (
        <Benefit key={text} at={at + 1} text={text} />
      ))}
      <Text variant="paragraph5" grey>
        {t(`${texts}.extraInfo`)}
      </Text>
    </View>
  )
}

/** The benefits of Oza Savings for a student or a homemaker. */
export function OzaSavingsBenefits({ isStudent }: { isStudent: boolean }) {
  const { t } = useTranslation()
  return numbered(
    isStudent
      ? 'codes.casa.onboarding.productSelection.ozaSavings.benefits.student.benefit'
      : 'codes.casa.onboarding.productSelection.ozaSavings.benefits.homemaker.benefit',
    5,
  ).map((key, at) =>
    isStudent && at === 0 ? (
      <Benefit
        key={key}
        at={at}
        title={t('codes.casa.onboarding.productSelection.ozaSavings.specialOffer')}
        text={`${t(`${key}.part1`)} ${t(`${key}.part2`)}`}
      />
    ) : (
      <Benefit key={key} at={at} text={t(key)} />
    ),
  )
}

export default function CasaEarlyBirdCashbackScreen() {
  const { t } = useTranslation()
  return (
    <Page
      title={t('codes.casa.onboarding.productSelection.earlyBirdCashback.header')}
      heading={t('codes.casa.onboarding.productSelection.earlyBirdCashback.title')}
    >
      {numbered('codes.casa.onboarding.productSelection.earlyBirdCashback.bene', 5).map((key, at) => (
        <Benefit key={key} at={at} title={t(`${key}.title`)} text={t(`${key}.desc`)} />
      ))}
    </Page>
  )
}

const styles = StyleSheet.create({ list: { gap: spacing.md, paddingTop: spacing.md } })
