import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { Icon, Page, Section, Text, Touchable } from '@/core/components'
import { PlusIcon } from '@/core/components/icons/drawings'
import { InfoActionCard } from '@/core/components/lists/InfoActionCard'
import { spacing } from '@/core/components/spacing/Spacer'
import { ROUTE_ADD_BENEFICIARY_SCREEN } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { groupName } from '../../billerLookups'
import { imageMap } from '../../imageMap'

const paycardItems = [
  { beneficiary: 'Etisalat', currency: 'AED', amount: '10.00' },
  { beneficiary: 'DU', currency: 'AED', amount: '20.00' },
]
const ADD = 'Add'
const beneficiariesWithAdd = [ADD, 'SEWA', 'DEWA', 'FEWA', 'Du', 'Etisalat', 'Du', 'Etisalat']

/** Shows the design of the bills' page with sample data. */
export default function BillPaymentsSampleScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  return (
    <Page title={t('myBillPayments.billPayments')}>
      <Section title={t('myBillPayments.generatedBills')}>
        {paycardItems.map(({ beneficiary, currency, amount }) => (
          <InfoActionCard
            key={beneficiary}
            hideAvatar
            info={beneficiary}
            infoDetail={currency}
            infoDetailDesc={amount}
            action={t('myBillPayments.pay')}
          />
        ))}
      </Section>
      <Section title={t('myBillPayments.suggestedBeneficiaries')}>
        <SuggestedBillerGrid onPress={() => navigation.navigate(ROUTE_ADD_BENEFICIARY_SCREEN)} />
      </Section>
    </Page>
  )
}

const SuggestedBillerGrid = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.grid}>
    {beneficiariesWithAdd.map((beneficiary, at) => (
      <SuggestedBillerTile key={at} beneficiary={beneficiary} onPress={onPress} />
    ))}
  </View>
)

function SuggestedBillerTile({ beneficiary, onPress }: { beneficiary: string; onPress: () => void }) {
  const { t } = useTranslation()
  return (
    <Touchable onPress={onPress} style={styles.tile}>
      {imageMap(beneficiary) ?? (
        <Icon chip>
          <PlusIcon />
        </Icon>
      )}
      <Text variant="paragraph5" align="center">
        {beneficiary === ADD ? t('global.add') : groupName(t, beneficiary)}
      </Text>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: spacing.md },
  tile: { width: '25%', alignItems: 'center', gap: spacing.xs },
})
