import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { Link, Permission, Skeleton, Spacer, Text } from '@/core/components'
import { GUTTER, radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { getActionKeys, type OfferKind } from '../offers'

type Props = {
  kind: OfferKind
  title: string
  titleColor?: string
  /** True until there is a first response. */
  isWaiting: boolean
  /** The expected height of the content, so that the layout hardly moves when it arrives. */
  waitingHeight: number
  isEmpty: boolean
  onViewAll?: () => void
  children?: ReactNode
}

/** One kind of offers on the home page. Hidden if it is empty or the bank restricts it. */
export function OfferSection({
  kind,
  title,
  titleColor = '#000000',
  isWaiting,
  waitingHeight,
  isEmpty,
  onViewAll,
  children,
}: Props) {
  const { t } = useTranslation()
  if (isWaiting) return <SectionLoading height={waitingHeight} />
  if (isEmpty) return null
  return (
    <Permission restrictKeys={getActionKeys(kind)}>
      <View style={styles.header}>
        <Text variant="heading5" role="heading" color={titleColor} style={styles.title}>
          {title}
        </Text>
        {onViewAll && (
          <Link text={t('codes.oza.dashboard.viewAll')} about={title} analyticsId="ViewAllOffers" onPress={onViewAll} />
        )}
      </View>
      {children}
      <Spacer size="xl" />
    </Permission>
  )
}

const SectionLoading = ({ height }: { height: number }) => (
  <Skeleton
    containerStyle={styles.loading}
    layout={[
      { width: '45%', height: 24, marginBottom: spacing.md },
      { width: '100%', height, borderRadius: radius.lg, marginBottom: spacing.xl },
    ]}
  />
)

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
    paddingHorizontal: GUTTER,
    marginBottom: 12,
  },
  title: { flex: 1 },
  loading: { paddingHorizontal: GUTTER },
})
