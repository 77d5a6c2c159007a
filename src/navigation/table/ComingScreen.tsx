import {Empty} from '@/ui/feedback/Empty'

import {StandInPage} from './StandInPage'

/** Stands behind the name of every route whose screen is not built yet. */
export function ComingScreen() {
  return (
    <StandInPage>
      <Empty
        picture="illustrationCrate"
        title="Segera hadir"
        text="Halaman ini sedang kami siapkan."
      />
    </StandInPage>
  )
}
