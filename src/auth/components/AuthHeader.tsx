import {goBack} from '@/core/navigation/openRoute'
import {PageHeader} from '@/ui/navigation/PageHeader'

/** Like a stack's header, but clear: the screen's picture shows through it. */
export function AuthHeader({title}: {title: string}) {
  return <PageHeader title={title} onBack={goBack} />
}
