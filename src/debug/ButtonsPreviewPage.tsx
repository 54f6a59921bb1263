import { AppBar } from '../ui/screen/AppBar'
import { ButtonPieces } from './pieces/ButtonPieces'

/** Every kind of button in every size and state. */
export function ButtonsPreviewPage() {
  return (
    <>
      <AppBar title="Buttons Preview" />
      <ButtonPieces />
    </>
  )
}
