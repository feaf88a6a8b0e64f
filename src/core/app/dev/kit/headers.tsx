import { View } from 'react-native'
import { AppHeader } from '@/core/components/headers/AppHeader'
import { AppHeaderWithLanguage } from '@/core/components/headers/AppHeaderWithLanguage'
import { AppHeaderWithProgress } from '@/core/components/headers/AppHeaderWithProgress'
import { AppTitledHeader } from '@/core/components/headers/AppTitledHeader'
import { Auth } from '@/core/components/headers/Auth'
import { LineSeparator } from '@/core/components/spacing/LineSeparator'
import { Intro } from '@/core/components/titles/Intro'
import { SuccessTitle } from '@/core/components/titles/SuccessTitle'
import { Underlined } from '@/core/components/titles/Underlined'
import { UserIntro } from '@/core/components/titles/UserIntro'

export default function HeadersSection() {
  return (
    <View style={{ marginHorizontal: -24, gap: 8 }}>
      <AppHeader headerText="Send money" />
      <LineSeparator />
      <AppTitledHeader title="Your beneficiaries at other banks in the Emirates" hideRight />
      <LineSeparator />
      <AppHeaderWithProgress headerText="Step 2 of 3" onExitConfirm={() => {}} />
      <AppHeaderWithLanguage />
      <LineSeparator />
      <Auth fullName="Sara Al Marri" />
      <LineSeparator />
      <View style={{ padding: 24 }}>
        <Intro text="Welcome to your bank" />
        <UserIntro text="Hello" username="Sara" />
        <Underlined text="Your accounts" />
        <SuccessTitle titleText="Your money is on its way" />
      </View>
    </View>
  )
}
