/*
 * Stacks the app's headers and page titles with sample texts, divided by separators, so that their
 * heights, edges and wrapping can be compared in one column. It keeps no state, and the exit and
 * profile handlers passed in do nothing.
 */
import { View } from 'react-native'
import { say } from '@/core/app/dev/Group'
import { AppHeader } from '@/core/components/headers/AppHeader'
import { AppHeaderWithLanguage } from '@/core/components/headers/AppHeaderWithLanguage'
import { AppHeaderWithProgress } from '@/core/components/headers/AppHeaderWithProgress'
import { AppTitledHeader } from '@/core/components/headers/AppTitledHeader'
import { Auth } from '@/core/components/headers/Auth'
import { LineSeparator } from '@/core/components/spacing/LineSeparator'
import { Intro } from '@/core/components/titles/Intro'
import { SuccessTitle, Title } from '@/core/components/older'
import { Underlined } from '@/core/components/titles/Underlined'

export default function HeadersSection() {
  // The negative margins widen the column by 24 on both sides, letting the headers and separators
  // reach beyond the parent's content box. The inner View puts 24 of padding back around the
  // titles; without it they would sit at the widened edge.
  return (
    <View style={{ marginHorizontal: -24, gap: 8 }}>
      <AppHeader headerText={say('Send money', 'تحويل الأموال')} />
      <LineSeparator />
      <AppTitledHeader
        title={say('Your beneficiaries at other banks in the Emirates', 'المستفيدون لدى البنوك الأخرى في الإمارات')}
        hideRight
      />
      <LineSeparator />
      <AppHeaderWithProgress headerText={say('Step 2 of 3', 'الخطوة 2 من 3')} onExitConfirm={() => {}} />
      <AppHeaderWithLanguage />
      <LineSeparator />
      <Auth fullName="Sara Al Marri" navigateToProfile={() => undefined} />
      <LineSeparator />
      <View style={{ padding: 24 }}>
        <Intro text={say('Welcome to your bank', 'أهلاً بك في بنكك')} />
        <Title.UserIntro text={say('Hello', 'أهلاً')} username={say('Sara', 'سارة')} />
        <Underlined text={say('Your accounts', 'حساباتك')} />
        <SuccessTitle titleText={say('Your money is on its way', 'أموالك في الطريق')} />
      </View>
    </View>
  )
}
