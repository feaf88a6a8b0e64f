import { type ComponentProps, useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { Balance } from '@/core/components/amounts/Balance'
import { Touchable } from '@/core/components/buttons/Touchable'
import { ProductsIHave, ProductsIOwe } from '@/core/components/products/ProductSummaries'
import type { ProductKind } from '@/core/components/products/productTypes'
import { TOUCH_TARGET } from '@/core/components/scales'
import { SlideUp } from '@/core/components/sheets/SlideUp'
import { LineSeparator } from '@/core/components/spacing/LineSeparator'
import { Spacer } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { useLargeText } from '@/core/components/typography/useLargeText'
import type { Amount } from '@/core/utils/amounts'
import { FigurePair } from './FigurePair'

/** What the customer has at the bank, and what they owe it. */
export const SummaryRelationshipInfoType = { HAVE: 'have', OWE: 'owe' } as const
type Side = (typeof SummaryRelationshipInfoType)[keyof typeof SummaryRelationshipInfoType]

type Total = { amount?: Amount; currency?: string }
type HaveProps = ComponentProps<typeof ProductsIHave>
type OweProps = ComponentProps<typeof ProductsIOwe>
type HaveProducts = Omit<NonNullable<HaveProps['data']>, 'mml'> & { vml?: NonNullable<HaveProps['data']>['mml'] }
type Widget<Data> = { isLoading?: boolean; data?: Data | null }

type Props = {
  labels: { iHaveLabel?: string; iOweLabel?: string; have: HaveProps['labels']; owe: OweProps['labels'] }
  data: {
    have?: Widget<{ snapshot?: { have?: Total }; products?: HaveProducts }>
    /** `false` hides what the customer owes. */
    owe?: Widget<{ snapshot?: { owe?: Total }; products?: OweProps['data'] }> | false
  }
  onSelect?: (product: object, type: ProductKind, side: Side) => void
  /** Ignored: the texts come as `labels`. */
  translate?: unknown
}

/** The totals of what the customer has and owes. Each opens the products that it consists of. */
export function RelationshipSummary({ labels, data: { have = {}, ...data }, onSelect }: Props) {
  const [side, setSide] = useState<Side>(SummaryRelationshipInfoType.HAVE)
  const [isOpen, setOpen] = useState(false)
  const isLarge = useLargeText()
  // With large text, the total leaves no space for the products in half the height.
  const [isFull = isLarge, setFull] = useState<boolean>()
  const owe = data.owe || {}

  const sides = {
    have: { label: labels.iHaveLabel ?? '', total: have.data?.snapshot?.have, loading: have.isLoading },
    owe: { label: labels.iOweLabel ?? '', total: owe.data?.snapshot?.owe, loading: owe.isLoading },
  }
  const show = (chosen: Side) => {
    setSide(chosen)
    setOpen(true)
  }
  const select = (product: object, type: ProductKind) => {
    setOpen(false)
    onSelect?.(product, type, side)
  }
  const figure = (one: Side) => ({
    ...sides[one],
    value: <Balance size="row" {...sides[one].total} />,
    onPress: () => show(one),
  })
  const { label, total } = sides[side]
  const { vml, ...products } = have.data?.products ?? {}
  const height = isFull ? '90%' : '55%'

  return (
    <>
      <FigurePair figures={data.owe === false ? [figure('have')] : [figure('have'), figure('owe')]} />
      <SlideUp
        topbar
        backdrop
        scrolls={false}
        visible={isOpen}
        minHeight={height}
        maxHeight={height}
        onDismiss={() => setOpen(false)}
      >
        <Touchable aria-expanded={isFull} onPress={() => setFull(!isFull)} style={styles.header}>
          <Text variant="paragraph4" grey>
            {label}
          </Text>
          <Balance centered size="page" {...total} />
        </Touchable>
        <Spacer size="sm" />
        <LineSeparator />
        <ScrollView showsVerticalScrollIndicator={false}>
          {side === SummaryRelationshipInfoType.HAVE ? (
            <ProductsIHave labels={labels.have} data={{ ...products, mml: vml }} onSelect={select} />
          ) : (
            <ProductsIOwe labels={labels.owe} data={owe.data?.products} onSelect={select} />
          )}
        </ScrollView>
      </SlideUp>
    </>
  )
}

const styles = StyleSheet.create({ header: { minHeight: TOUCH_TARGET, alignItems: 'center' } })
