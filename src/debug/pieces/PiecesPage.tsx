import { AppBar } from '../../ui/screen/AppBar'
import { ButtonPieces } from './ButtonPieces'
import { ControlPieces } from './ControlPieces'
import { DisplayPieces } from './DisplayPieces'
import { ListPieces } from './ListPieces'
import { NoticePieces } from './NoticePieces'
import { PicturePieces } from './PicturePieces'

/** Every piece of the design system in its states, for people who build screens. */
export function PiecesPage() {
  return (
    <>
      <AppBar title="Pieces" />
      <ButtonPieces />
      <NoticePieces />
      <ControlPieces />
      <DisplayPieces />
      <PicturePieces />
      <ListPieces />
    </>
  )
}
