/*
 * Draws logos in a wrapping row, the last group by walking through the exports of the logos
 * module. A new export there appears here by itself, so it has to be a component that renders
 * without props.
 */
import { View } from 'react-native'
import * as logos from '@/core/components/logos/logos'
import { SegmentLogo } from '@/core/components/logos/SegmentLogo'
import { VelmoraLogo } from '@/core/components/logos/VelmoraLogo'
import { SvgPasscodeIntro } from '@/core/components/messages/illustrations'

export default function LogosSection() {
  return (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 24 }}>
      <VelmoraLogo />
      <SegmentLogo />
      <SegmentLogo logoStyle={{ width: 24, height: 24 }} />
      {Object.entries(logos).map(([name, Logo]) => (
        <Logo key={name} />
      ))}
      <SvgPasscodeIntro width={240} height={240} />
    </View>
  )
}
