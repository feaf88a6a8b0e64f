import { render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { GqlQuery, gql, useCmsQuery, withGraphQLClient } from './graphQLFacade'

const query = gql`query ($id: String) { item(path: $id) { title } }`

const Page = withGraphQLClient(({ id }: { id: string }) => {
  const { data, error } = useCmsQuery<{ title: string }>(query, { variables: { id } }, GqlQuery.GetById)
  return <Text>{`${id}: ${error ? 'failed' : (data?.title ?? '…')}`}</Text>
})

test('a screen never shows the content of its previous query, and shows cached content immediately', async () => {
  const failures = [{ errors: [{ message: 'Busy' }] }]
  const fetch = jest.fn(async (_url: string, { body }: { body: string }) => {
    const { id } = JSON.parse(body).variables
    const item = { title: `About the ${id}`, __typename: 'Item' }
    const answer = { data: { item }, ...(id === 'loan' && failures.pop()) }
    return new Response(JSON.stringify(answer), { headers: { 'Content-Type': 'application/json' } })
  })
  globalThis.fetch = fetch as never
  render(<Page id="card" />)
  expect(await screen.findByText('card: About the card')).toBeTruthy()
  screen.rerender(<Page id="offer" />)
  expect(screen.getByText('offer: …')).toBeTruthy()
  expect(await screen.findByText('offer: About the offer')).toBeTruthy()
  render(<Page id="card" />)
  expect(screen.getByText('card: About the card')).toBeTruthy()
  expect(fetch).toHaveBeenCalledTimes(2)

  // A failure isn't cached, even if the response has data.
  render(<Page id="loan" />)
  expect(await screen.findByText('loan: failed')).toBeTruthy()
  render(<Page id="loan" />)
  expect(await screen.findByText('loan: About the loan')).toBeTruthy()
})
