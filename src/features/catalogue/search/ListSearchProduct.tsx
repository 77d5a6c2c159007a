import {useState} from 'react'

import {replaceRoute} from '@/core/navigation/openRoute'
import type {ScreenProps} from '@/core/navigation/routes'
import {useSwitch} from '@/core/remoteConfig/values'
import {Header} from '@/shared/header/Header'
import {Screen} from '@/ui/layout/Screen'

import {TitledPage} from '../components/TitledPage'
import {BrandDetailRevamp} from '../revamped/BrandDetailRevamp'
import {SearchProductResults} from './SearchProductResults'

/** The products whose names match a text; all of them when it is empty. */
export function ListSearchProduct({route}: ScreenProps<'ListSearchProduct'>) {
  const query = route.params.searchQuery

  return useSwitch('REVAMP_BRANDS') ? (
    <TitledPage title={query || 'Semua Produk'}>
      <BrandDetailRevamp />
    </TitledPage>
  ) : (
    <Screen key={query}>
      <SearchProductHeader query={query} />
      <SearchProductResults query={query} />
    </Screen>
  )
}

/**
 * Typing doesn't change the results. A submit opens a new screen, without the filters of this one.
 */
function SearchProductHeader({query}: {query: string}) {
  const [text, setText] = useState(query)

  return (
    <Header
      haveArrowBack
      value={text}
      onChangeText={setText}
      onSubmit={() => replaceRoute('ListSearchProduct', {searchQuery: text})}
    />
  )
}
