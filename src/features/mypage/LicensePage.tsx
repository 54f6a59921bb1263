/*
 * Lists the packages with their number of licences, followed by the music permits. The rows come
 * from one loaded source that already carries the licence texts, so a tap opens a bottom sheet
 * without another read. The permits stand inside the loaded content and therefore appear together
 * with the packages.
 */
import { useApp } from '../../core/useApp'
import { imagePath } from '../../i18n/images'
import { useTexts } from '../../i18n/locale'
import { Pressable } from '../../ui/controls/Pressable'
import { showBottomSheet } from '../../ui/layers/showBottomSheet'
import { Icon } from '../../ui/pictures/Icon'
import { BarPage } from '../../ui/screen/BarPage'
import { LoadedView } from '../../ui/states/LoadedView'
import { packageLicences, type LicencePackageRow } from './licences'
import { LicenceTexts } from './LicenceTexts'
import styles from './LicensePage.module.css'

/** Whose work is packaged with the app, and by which permits its music plays. */
export function LicensePage() {
  return (
    <BarPage title={useTexts().licence.title}>
      <LoadedView source={packageLicences}>
        {(packages) => (
          <div className={styles.content}>
            <header>
              <img src={imagePath('dorv_logo')} width={480} height={246} alt="DORV" />
              <p>Powered by React</p>
            </header>
            {packages.map((row) => (
              <PackageRow key={row.packageName} {...row} />
            ))}
            <Permits />
          </div>
        )}
      </LoadedView>
    </BarPage>
  )
}

/**
 * Gets the fields of one package spread as props. The package name is also the row's key in the
 * list above, so it has to be unique.
 */
function PackageRow({ packageName, licences }: LicencePackageRow) {
  const app = useApp()
  const texts = useTexts().license
  // The sheet isn't part of this row's markup: it is opened by a call on the app, labelled with
  // the package name.
  const show = () =>
    showBottomSheet(app, {
      label: packageName,
      heights: { first: 0.6, lowest: 0.3, highest: 1 },
      closeButton: true,
      onPageColour: true,
      // A function that closes over this row's licences, so the sheet needs nothing but the call
      // to draw them.
      content: () => <LicenceTexts packageName={packageName} licences={licences} />,
    })
  return (
    <Pressable feedback="row" className={styles.row} onPressed={show}>
      <span className={styles.name}>{packageName}</span>
      <span className={styles.count}>{texts.license_count({ count: licences.length })}</span>
      <Icon tinted path={imagePath('right')} size={16} className={styles.arrow} />
    </Pressable>
  )
}

/**
 * The numbers come from the environment and only the label before them is translated; the names of
 * the two organisations are fixed.
 */
function Permits() {
  const { license_number } = useTexts().license
  const { jasracPermit, nextonePermit } = useApp().environment
  return (
    <dl className={styles.permits}>
      <dt>JASRAC: </dt>
      <dd>
        {license_number}: {jasracPermit}
      </dd>
      <dt>NexTone: </dt>
      <dd>
        {license_number}: {nextonePermit}
      </dd>
    </dl>
  )
}
