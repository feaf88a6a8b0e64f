import { View } from 'react-native'
import { radius } from '@/core/components/scales'
import { makeStyles } from '@/core/theme/theme'

const useStyles = makeStyles((theme) => ({
  bar: {
    width: 48,
    height: 5,
    marginVertical: 10,
    alignSelf: 'center',
    borderRadius: radius.xs,
    backgroundColor: theme.get('neutral.GrayishGray'),
  } as const,
}))

/** The grab handle at the top of a sheet. */
export function HBar() {
  return <View style={useStyles().bar} />
}
