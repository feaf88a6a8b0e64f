import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { InfoMessageRow, Section, Text, Touchable } from '@/core/components'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTexts } from '@/core/i18n/useTexts'
import { Pills } from '@/core/journey/Pills'
import { Picture } from '../../shared/components/pieces'
import { insuranceProductsList, islamicInsuranceProductsList, type Offered } from '../products'

type Props = { entitled: Offered[]; isIslamicAccount: boolean; onClickToNavigate: (product: Offered) => void }

/** The products by category, including those that the customer isn't eligible for. */
export function MarketplaceBuyInsuranceSection({ entitled, isIslamicAccount, onClickToNavigate }: Props) {
  const { t } = useTranslation()
  const w = useTexts('codes.insuranceOnboarding')
  const [selectedId, setSelectedId] = useState(1)
  const categories = isIslamicAccount ? islamicInsuranceProductsList : insuranceProductsList
  const shown = (categories[selectedId - 1] ?? []).flatMap((type) =>
    entitled.filter(({ productType }) => productType === type),
  )
  const title = t('products.insuranceOnboarding.buyinsurance')
  return (
    <Section title={title}>
      {!isIslamicAccount && entitled.length > 0 && (
        <Pills
          label={title}
          options={[1, 2, 3, 4]}
          textOf={(id) => w(`marketPlace.product${id}`)}
          isChosen={(id) => id === selectedId}
          onChoose={setSelectedId}
        />
      )}
      {shown.length ? (
        <View style={styles.grid}>
          {shown.map((product) => (
            <MarketplaceProductCard key={product.productType} data={product} onClick={onClickToNavigate} />
          ))}
        </View>
      ) : (
        <InfoMessageRow infoMessage={w('notEligibleProducts')} />
      )}
    </Section>
  )
}

function MarketplaceProductCard({ data, onClick }: { data: Offered; onClick: (product: Offered) => void }) {
  const w = useTexts('codes.insuranceOnboarding.marketPlace')
  return (
    <Touchable role="button" onPress={() => onClick(data)} style={styles.card}>
      <Picture path={data.image} height={100} fills />
      <Text variant="subtitle3" align="center">
        {w(data.title)}
      </Text>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.md },
  card: { flexBasis: '40%', flexGrow: 1, gap: spacing.xs },
})
