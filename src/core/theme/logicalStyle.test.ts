import { keepOrder } from '@/core/components/typography/keepOrder'
import { logicalStyle } from './logicalStyle'

test('sides become start and end, and nothing else changes', () => {
  expect(
    logicalStyle({
      paddingLeft: 1,
      marginRight: 2,
      borderLeftWidth: 3,
      borderTopRightRadius: 4,
      paddingTop: 5,
      flex: 1,
    }),
  ).toEqual({ paddingStart: 1, marginEnd: 2, borderStartWidth: 3, borderTopEndRadius: 4, paddingTop: 5, flex: 1 })
})

test('numbers keep their order in Arabic, and Arabic texts their own', () => {
  expect(keepOrder('1012 345 678')).toBe('\u20661012 345 678\u2069')
  expect(keepOrder('الحساب 1012')).toBe('الحساب 1012')
  expect(keepOrder('Velmora')).toBe('Velmora')
})
