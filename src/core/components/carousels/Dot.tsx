import { View } from 'react-native'

/** The dot of a page: filled for the current page, a faint ring for the others. */
export const Dot = ({ color, active = false }: { color: string; active?: boolean }) => (
  <View
    style={
      active
        ? { width: 10, height: 10, borderRadius: 5, margin: 2.5, backgroundColor: color }
        : { width: 15, height: 15, borderRadius: 7.5, borderWidth: 3, borderColor: color, ...faint }
    }
  />
)

const faint = { opacity: 0.5, transform: [{ scale: 0.6 }] }
