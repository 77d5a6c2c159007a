import {goBack} from '@/core/navigation/openRoute'
import {PageHeader} from '@/ui/navigation/PageHeader'

/** Looks like a stack's header, but is transparent, so that the screen's picture shows through. */
export function AuthHeader({title}: {title: string}) {
  return <PageHeader title={title} onBack={goBack} />
}
