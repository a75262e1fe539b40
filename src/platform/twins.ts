/**
 * Checks at compile time that the variants of a platform module can stand in for one another. Each
 * pair passes the types of two modules to Same, whose constraint demands that the second be
 * assignable to the first. If the second module lacks an export of the first, or has it with an
 * incompatible type, the pair is a compile error. The check goes one way: extra exports in the
 * second module pass, so the order within a pair matters. These are only types, so no module is
 * loaded by them when the app runs.
 */
type Same<Phone, Other extends Phone> = [Phone, Other];

/** Lets the compiler hold every platform's half to the face that the screens see. */
export type Twins = [
  Same<typeof import('./back'), typeof import('./back.web')>,
  Same<typeof import('./caches'), typeof import('./caches.web')>,
  Same<typeof import('./contacts'), typeof import('./contacts.web')>,
  Same<typeof import('./database'), typeof import('./database.web')>,
  Same<typeof import('./DateTimePicker'), typeof import('./DateTimePicker.android')>,
  Same<typeof import('./device'), typeof import('./device.web')>,
  Same<typeof import('./files'), typeof import('./files.web')>,
  Same<typeof import('./host'), typeof import('./host.web')>,
  Same<typeof import('./links'), typeof import('./links.web')>,
  Same<typeof import('./lock'), typeof import('./lock.web')>,
  Same<typeof import('./MapSurface'), typeof import('./MapSurface.web')>,
  Same<typeof import('./nativeToast'), typeof import('./nativeToast.web')>,
  Same<typeof import('./network'), typeof import('./network.web')>,
  Same<typeof import('./pickMedia'), typeof import('./pickMedia.web')>,
  Same<typeof import('./pictures'), typeof import('./pictures.web')>,
  Same<typeof import('./push'), typeof import('./push.web')>,
  Same<typeof import('./readHtml'), typeof import('./readHtml.web')>,
  Same<typeof import('./recorder'), typeof import('./recorder.web')>,
  Same<typeof import('./share'), typeof import('./share.web')>,
  Same<typeof import('./shrink'), typeof import('./shrink.web')>,
  Same<typeof import('./stills'), typeof import('./stills.web')>,
  Same<typeof import('./storage'), typeof import('./storage.web')>,
  Same<typeof import('./WebPage'), typeof import('./WebPage.web')>,
  Same<typeof import('./window'), typeof import('./window.web')>,
];
