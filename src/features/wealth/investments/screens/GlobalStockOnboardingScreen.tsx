/*
 * Introduces the broker account in three swipeable pages and then leads to the survey. A customer
 * whose loaded accounts include no active dirham account gets an information page instead. One
 * index drives the pager, the dots and the buttons, so swiping and pressing stay in step.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { Link, Page, ResultPage } from '@/core/components'
import { PageDots } from '@/core/components/carousels/PageDots'
import { Pager } from '@/core/components/carousels/Pager'
import { PageHeader } from '@/core/components/layouts/Page'
import { MessageBlock } from '@/core/components/messages/MessageBlock'
import { spacing } from '@/core/components/spacing/Spacer'
import type { Translate } from '@/core/i18n/textKeys'
import { ROUTE_SAXO_SURVEY } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { onPage } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'
import { useAccLoanDep } from '@/features/products/holdings/useProductSummary'
import { isAEDActiveAccountPresent } from '@/features/products/shared/productUtilities'
import '@/features/transfers/mobile/texts'
import { ChartPicture, FundingPicture, MarketsPicture } from '../components/pictures'

/**
 * The position in the array selects the texts, so moving a picture pairs it with other words. A
 * fourth picture would need texts under index 3.
 */
const getOnBoardingData = (t: Translate) =>
  [MarketsPicture, FundingPicture, ChartPicture].map((Picture, at) => ({
    id: `swiper${at + 1}`,
    title: t(`products.investmentDetails.onBoarding.${at}.title`),
    subTitle: t(`products.investmentDetails.onBoarding.${at}.subTitle`),
    picture: <Picture />,
  }))

export default function GlobalStockOnboardingScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const color = onPage(useTheme().get('primary'))
  // The investment list serves only as a sign that the products have loaded. An empty list is
  // truthy, so a customer without investments still counts as loaded.
  const { accountProducts, investmentProducts: isKnown } = useAccLoanDep()
  // Declared before the early return, because the accounts can arrive after the first render and
  // the hooks must not change then.
  const [index, setIndex] = useState(0)

  // Unloaded accounts don't count as missing. The bank checks them when it opens the broker account.
  if (isKnown && !isAEDActiveAccountPresent(accountProducts))
    return (
      <ResultPage
        variant="info"
        header={<PageHeader />}
        title={t('moneyTransfer.m2m.registration.noActiveAccountsHeading')}
        text={t('products.investmentDetails.onBoarding.noActiveAccountsSubHeading')}
      />
    )

  const pages = getOnBoardingData(t)
  // With three pages this is true at index 2. The button then stops adding to the index, which
  // keeps it within the pages.
  const isLast = index === pages.length - 1
  // Replaces this screen, so going back from the survey doesn't return to the introduction.
  const toSurvey = () => navigation.replace(ROUTE_SAXO_SURVEY)
  // Before the last page the header link skips to the survey and the button turns the page. On the
  // last page the button leads to the survey, and the link leaves the introduction by going back.
  return (
    <Page
      onBack={isLast ? false : undefined}
      headerRight={
        <Link
          text={t(isLast ? 'common.notNow' : 'common.skip')}
          onPress={isLast ? () => navigation.goBack() : toSurvey}
        />
      }
      footer={
        <PageDots
          count={pages.length}
          index={index}
          onIndexChange={setIndex}
          color={color}
          style={[styles.dots, isLast && styles.unseen]}
        />
      }
      action={
        isLast
          ? { label: t('products.investmentDetails.onBoarding.2.BottomCta'), onPress: toSurvey }
          : { label: t('common.continue'), onPress: () => setIndex(index + 1) }
      }
    >
      <Pager index={index} onIndexChange={setIndex}>
        {pages.map(({ id, title, subTitle, picture }) => (
          <View key={id} style={styles.page}>
            <MessageBlock centered mark={picture} title={title} text={subTitle} />
          </View>
        ))}
      </Pager>
    </Page>
  )
}

/**
 * Zero opacity hides the dots on the last page but keeps their space, so the footer's height
 * doesn't change.
 */
const styles = StyleSheet.create({
  page: { paddingTop: spacing.xl },
  dots: { alignSelf: 'center', paddingVertical: spacing.sm },
  unseen: { opacity: 0 },
})
