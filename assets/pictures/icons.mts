/*
 * Turns a table of looks and glyph names into one drawing for each file name. A row of `looks`
 * pairs one style with the files that share it; `icon` fetches the glyph, lays it on the ground if
 * the style has one, and sets the number of pixels. `disc` and `tile` make styles with a gradient
 * ground, whose definition `canvas` adds when it finds the name of the gradient in the markup. The
 * table is worked through once, while the module loads, and two pictures that don't fit the scheme
 * are added to the finished record.
 */
import { at, blend, canvas, glyph, type Drawing, type Weight } from './drawing.mts';
import { amber, box, circle, gold, path, peach, white } from './shapes.mts';

// Icons by how they look: the name of the file, then the glyph of the icon set that it shows.

type Look = {
  /**
   * Fills the whole glyph, and also its second tone if a duotone look names no `accent`.
   */
  colour: string;
  /**
   * Picks both the folder and the ending of the glyph's file, and is 'fill' when left out. On a
   * ground, the glyphs in `strokes` are bold whatever is set here.
   */
  weight?: Weight;
  /** The second tone of a duotone glyph. */
  accent?: string;
  /** What lies under the glyph, in a square of 32 points. */
  ground?: string;
  /** The largest size at which a screen shows it, in points. */
  size?: number;
};

const ink = '#4B4B4B';
/**
 * The outline in `ring` has this colour too and reads it while the module loads, so the constant
 * must stay above it.
 */
const grey = '#989898';
/**
 * Marks what is active or chosen: `tab_home_active` is a filled house in this red, while
 * `tab_home` is a grey outline of the same glyph. The map marker uses it as well.
 */
const signal = '#9A141A';
const green = '#2F9E4F';

/**
 * Each pair runs from the lighter colour to the darker one. `blend` cuts off the first character
 * of both, so the leading # is needed. Without `as const` the pairs would be plain arrays of
 * strings, which don't fit `Hue`.
 */
const hues = {
  ember: ['#F07A45', '#B62B12'],
  cherry: ['#EE6A62', '#A81D2B'],
  gold: ['#F8C552', '#DD8A1C'],
  leaf: ['#86BF62', '#3B8148'],
  teal: ['#4FB6A8', '#1F7478'],
  sky: ['#63A9E0', '#2D67AD'],
  indigo: ['#7C88D6', '#3F478F'],
  plum: ['#B86AA6', '#6E2C69'],
  rose: ['#F28CA0', '#C43A63'],
  cocoa: ['#C08A60', '#75462A'],
} as const;

/**
 * Read-only, so that the constant pairs of `hues` fit as well as pairs written in place. A colour
 * may have eight digits, the last two being its opacity: '#2B2B2B99' under `video_play` gives 153
 * / 255, or 0.6, and lets the picture behind it show through.
 */
type Hue = readonly [string, string];

/**
 * The circle touches all four sides of the square of 32 points, and the corners stay transparent.
 * A turn of -25 degrees lets the gradient run from the upper left to the lower right. Rows that
 * need another size spread the result and add it, as `size: 50` does for the attachment badges.
 */
const disc = ([from, to]: Hue): Look => ({
  colour: white,
  ground: circle(16, 16, 16, blend(from, to, -25)),
});

/**
 * Fills the whole square but for its rounded corners. The size of 48 changes no coordinates; it
 * only gives the picture 144 pixels a side instead of 96.
 */
const tile = ([from, to]: Hue): Look => ({
  colour: white,
  ground: box(0, 0, 32, 32, blend(from, to, -25), 9),
  size: 48,
});

/**
 * Plain markup, because it needs an outline without a fill. Half of the stroke lies outside the
 * radius, so the ring reaches 15.5 points from the centre and isn't cut off at 16. Being a ground,
 * it also shrinks the glyph on it.
 */
const ring = `<circle cx="16" cy="16" r="15" fill="none" stroke="${grey}" stroke-width="1"/>`;

/**
 * The keys on the right are file names, the values names of glyphs. One glyph may serve many
 * files, as 'heart' does, but a file name should occur once: if two rows hold the same one, the
 * later row wins without an error. The look applies to the whole row, so an icon that needs
 * another colour, weight or size moves to a row of its own.
 */
const looks: [look: Look, glyphs: Record<string, string>][] = [
  // Single-colour shapes on nothing: a screen may tint them. White ones belong on the red gradient.
  [
    { colour: white, weight: 'bold' },
    {
      back: 'arrow-left',
      next: 'arrow-right',
      plus: 'plus',
      profile_more: 'dots-three',
      clock_white: 'clock',
      trend_up: 'trend-up',
      upload: 'upload-simple',
      'store/dropDown': 'caret-down',
      male: 'gender-male',
      female: 'gender-female',
    },
  ],
  [
    { colour: white, weight: 'regular' },
    {
      search: 'magnifying-glass',
      favouriteIcon: 'heart',
      add_cart: 'shopping-cart',
      'store/bagIconTab': 'bag',
      addWhite: 'plus-circle',
      add_white: 'plus-square',
      editWhite: 'pencil-simple',
      saveNewsWhite: 'bookmark',
      email: 'envelope-simple',
      lock: 'lock-simple',
      eye: 'eye',
      closedEye: 'eye-closed',
      document: 'file-text',
      slash: 'notches',
      details: 'user-list',
      downloadWhite: 'download-simple',
      clockWithoutBg: 'clock-counter-clockwise',
      bookIconWithoutBg: 'book-open',
      currentLocation: 'gps-fix',
      copy_circle: 'copy',
      delete_circle: 'trash',
      chatIcon: 'chat-circle-dots',
      messenger: 'chats-circle',
      add_event: 'calendar-plus',
      your_library: 'books',
      playlist_add: 'list-plus',
      playlist_sorting: 'sort-ascending',
      queue_add: 'queue',
      song_artist: 'microphone-stage',
      song_remove: 'minus-circle',
    },
  ],
  [
    { colour: white },
    {
      dropdown: 'caret-down',
      album_play: 'play',
      plus_icon_white: 'plus-circle',
      camera: 'camera',
      delete_white: 'trash',
      MatriConnections: 'users-three',
      donateWhite: 'hand-heart',
      boxWhite: 'package',
      float_post: 'note-pencil',
      float_testimony: 'quotes',
      float_help: 'lifebuoy',
      float_prayer: 'hands-praying',
      invite_people_for_event: 'user-plus',
    },
  ],
  // The music player.
  [
    { colour: white, size: 48 },
    { album_pause: 'pause', previous_song: 'skip-back', next_song: 'skip-forward' },
  ],
  [
    { colour: white, weight: 'bold' },
    {
      next_song_list: 'playlist',
      repeat_button: 'repeat',
      repeat1Song: 'repeat-once',
      album_shuffle: 'shuffle',
    },
  ],
  // The video player.
  [
    { colour: white, weight: 'bold', size: 40 },
    {
      video_back: 'arrow-counter-clockwise',
      video_ahead: 'arrow-clockwise',
      full_screen: 'corners-out',
      small_screen: 'corners-in',
    },
  ],
  [{ colour: white, weight: 'bold', size: 28 }, { floatingplus: 'plus' }],
  [{ colour: white, weight: 'bold', size: 24 }, { floating_close: 'x' }],
  [
    { colour: white, size: 48 },
    { play: 'play-circle', pause: 'pause-circle' },
  ],
  [
    { colour: white, weight: 'regular', size: 45 },
    { cancel: 'x-circle', UploadPlus: 'image-square' },
  ],

  // Dark ones belong on white.
  [
    { colour: ink, weight: 'bold' },
    {
      close_without_border: 'x',
      add: 'plus',
      minus: 'minus',
      right: 'check',
      threedots: 'dots-three',
    },
  ],
  [
    { colour: ink, weight: 'regular' },
    {
      close: 'x-circle',
      language: 'translate',
      share: 'share-fat',
      shareNews: 'share-network',
      comment: 'chat-circle',
      copy: 'copy',
      copy_link: 'link-simple',
      filter: 'funnel',
      filterIcon: 'sliders-horizontal',
      text: 'text-t',
      crop: 'crop',
      download: 'download-simple',
      ScanIcon: 'qr-code',
      newsSaveWithoutBorder: 'bookmark',
      save_post: 'bookmark-simple',
      hide_post: 'eye-slash',
      report_post: 'flag',
      chat: 'chat-circle-dots',
      unfriend: 'user-minus',
      block: 'prohibit',
      edit: 'pencil-simple-line',
      delete: 'trash',
      explorehelp: 'question',
      exploresetting: 'gear-six',
      explorelogout: 'sign-out',
      menu: 'paperclip',
      bottom_image: 'image',
      bottom_video: 'video-camera',
      bottom_music: 'music-notes',
      bottom_camera: 'camera',
      bottom_gif: 'gif',
      personal_Account: 'identification-card',
      notification: 'bell',
      profile_lock: 'lock-key',
      active_status: 'broadcast',
      terms: 'scroll',
      privacy_acc: 'shield-check',
      cookies: 'cookie',
      info_about: 'info',
      news: 'newspaper',
      settings_events: 'calendar-blank',
      phone: 'device-mobile',
      website: 'globe-simple',
    },
  ],
  [
    { colour: ink },
    {
      edit_event: 'pencil-simple',
      calendar: 'calendar-blank',
      yourFriends: 'users',
      settings: 'gear-six',
      faith: 'cross',
      location: 'map-pin',
      gender: 'gender-intersex',
      work: 'briefcase',
      joinedclock: 'clock',
      home: 'house',
      school: 'chalkboard-teacher',
      GraduationCap: 'graduation-cap',
      userIcon: 'user',
      bio: 'identification-card',
      churchIcon: 'church',
      directions: 'navigation-arrow',
      gallery: 'images',
      book: 'book-bookmark',
      building: 'buildings',
      unsave: 'bookmark-simple',
      event_category: 'tag',
      remianing_seat: 'armchair',
    },
  ],
  [{ colour: ink, weight: 'regular', ground: ring }, { saveNews: 'bookmark' }],
  [{ colour: grey, weight: 'bold' }, { rightarrow: 'caret-right' }],
  [{ colour: grey, weight: 'regular' }, { clockUnfilled: 'clock' }],
  [
    { colour: '#BDBDBD' },
    { send: 'paper-plane-right', graySad: 'smiley-sad', graySmile: 'smiley', grayStar: 'star' },
  ],

  // What has become of a message.
  [
    { colour: grey, weight: 'bold', size: 16 },
    { messagewaiting: 'clock', messagesent: 'check', messageseen: 'checks' },
  ],
  [{ colour: '#2D7DD2', weight: 'bold', size: 16 }, { double_checked_icon: 'checks' }],
  [{ colour: signal, weight: 'bold', size: 16 }, { messagefailed: 'warning-circle' }],
  [{ colour: '#D1CFCE', size: 64 }, { msg_icon: 'chat-teardrop-dots' }],

  // The bottom bar.
  [
    { colour: '#5F5A58', weight: 'regular' },
    {
      tab_home: 'house',
      tab_friends: 'users',
      tab_booking_deactive: 'calendar-star',
      tab_notification: 'bell',
      tab_more: 'squares-four',
    },
  ],
  [
    { colour: signal },
    {
      tab_home_active: 'house',
      tab_friends_active: 'users',
      tab_booking_active: 'calendar-star',
      tab_notification_red: 'bell',
    },
  ],

  // Reactions and other marks with a colour of their own.
  [
    { colour: signal, weight: 'regular' },
    { amen: 'hands-praying', iwillred: 'hand-palm', likeactive: 'heart' },
  ],
  [
    { colour: signal },
    {
      fillprayer: 'hands-praying',
      iwillfill: 'hand-palm',
      RedFillLikeIcon: 'heart',
      send_red: 'paper-plane-right',
      deleteRed: 'trash',
      saveFilled: 'bookmark',
      quizShare: 'share-fat',
      quizAnswer: 'list-checks',
      quizLeaderboard: 'ranking',
      deliveryBox: 'package',
      Order: 'shopping-bag',
      'store/cancelOrder': 'x-circle',
      MatrimonyPending: 'clock-countdown',
      redMenuDot: 'dots-three-circle-vertical',
    },
  ],
  [{ colour: signal, ground: ring }, { saveFilledBorder: 'bookmark' }],
  [{ colour: signal, weight: 'bold' }, { moveForward: 'arrow-right' }],
  [{ colour: '#FA5656', weight: 'bold' }, { cross: 'x' }],
  [{ colour: '#E0352B' }, { heart: 'heart', redeye: 'smiley-sad' }],
  [{ colour: grey, weight: 'duotone', accent: white }, { WhiteFillLikeIcon: 'heart' }],
  [{ colour: green, weight: 'bold' }, { greenTick: 'check' }],
  [{ colour: green }, { MatriAcceptedTick: 'check-circle', greeneye: 'smiley' }],
  [{ colour: '#2D7DD2' }, { verifyShield: 'shield-check' }],
  [{ colour: '#E8BA19' }, { star: 'star' }],
  [{ colour: '#F7C442' }, { yellowStar: 'star', kingCrown: 'crown', timer: 'timer' }],
  [{ colour: '#E4501F', weight: 'duotone', accent: gold }, { trendingFire: 'fire' }],
  [{ colour: amber, weight: 'duotone', accent: '#FFE08A', size: 40 }, { rank: 'medal' }],
  [
    { colour: '#B62B12', weight: 'duotone', accent: gold },
    { create_event_today: 'confetti', create_event_remaining: 'hourglass-medium' },
  ],
  [
    { colour: white, weight: 'duotone', accent: gold, size: 48 },
    { movie: 'film-slate', episode: 'television-simple' },
  ],

  // Facts about a person or a product.
  [
    { colour: '#B62B12', weight: 'duotone', accent: peach },
    {
      MatriHeight: 'ruler',
      MatriMaritalStatus: 'heart',
      MatriIncome: 'coins',
      MatriPreference: 'sliders-horizontal',
      'store/storeQuickDelivery': 'truck',
      anual: 'calendar-check',
    },
  ],
  [
    { colour: '#6E2C69', weight: 'duotone', accent: '#E9C3E1' },
    {
      MatriReligion: 'hands-praying',
      MatriCommunity: 'users-three',
      'store/storeReturn': 'arrow-counter-clockwise',
    },
  ],
  [
    { colour: '#1F7478', weight: 'duotone', accent: '#B9E5DE' },
    {
      MatriCountry: 'globe-hemisphere-east',
      MatriQualification: 'graduation-cap',
      MatriFinacialstatus: 'piggy-bank',
      'store/storeOriginal': 'seal-check',
    },
  ],
  [
    { colour: '#A8620F', weight: 'duotone', accent: '#FFE1A6' },
    {
      MatriWorkingWith: 'briefcase',
      MatriDiet: 'bowl-food',
      MatriNativePlace: 'house-line',
      'store/storeShippingCharge': 'hand-coins',
      'store/CODpayment': 'money',
      'store/paymentMethod': 'wallet',
      coupon: 'ticket',
    },
  ],

  // Round badges.
  [
    { ...disc(hues.ember), size: 50 },
    {
      newchat: 'note-pencil',
      sendfilled: 'paper-plane-right',
      record: 'microphone',
      stop_record: 'stop',
    },
  ],
  [
    disc(hues.ember),
    {
      sendWithBg: 'paper-plane-right',
      previousRedBg: 'caret-left',
      nextRedBg: 'caret-right',
      ReferShare: 'share-network',
      downloadWithBg: 'download-simple',
      religionWithBg: 'cross',
    },
  ],
  [disc(hues.cherry), { crossRedBg: 'x', FavoritesWithBg: 'heart', tick: 'check' }],
  [
    disc(hues.gold),
    { starYellowBg: 'star', dietWithBg: 'fork-knife', bookedOrder: 'clipboard-text' },
  ],
  [disc(hues.leaf), { TickGreenBg: 'check', phoneWithBg: 'phone', deliveredOrder: 'package' }],
  [
    disc(hues.teal),
    { locationWithBg: 'map-pin', bookIconWithBg: 'book-open', searchWithBg: 'magnifying-glass' },
  ],
  [disc(hues.sky), { msgWithBg: 'envelope-simple', shippingOrder: 'truck', profileWithBg: 'user' }],
  [disc(hues.indigo), { designationWithBg: 'identification-badge', clockWithBg: 'clock' }],
  [disc(hues.plum), { calenderWithBg: 'calendar-blank', refundOrder: 'arrow-u-up-left' }],
  [disc(hues.cocoa), { companyWithBg: 'buildings', cartWithBG: 'shopping-cart' }],
  // The ways to attach something to a message.
  [{ ...disc(hues.sky), size: 50 }, { circle_icon_contact: 'user' }],
  [{ ...disc(hues.leaf), size: 50 }, { circle_icon_location: 'map-pin' }],
  [{ ...disc(hues.plum), size: 50 }, { circle_icon_document: 'file-text' }],
  [disc(['#5A8DEE', '#2450A3']), { ReferFb: 'facebook-logo' }],
  [disc(['#58D172', '#1F9D4A']), { ReferWhatsapp: 'whatsapp-logo' }],
  [disc(['#F5A14B', '#B8338C']), { ReferInsta: 'instagram-logo' }],
  [disc(['#6B6B6Bdd', '#1B1B1Bdd']), { videoIndicator: 'video-camera' }],
  [{ ...disc(['#2B2B2B99', '#00000099']), size: 60 }, { video_play: 'play' }],
  [
    {
      colour: white,
      ground: circle(16, 16, 16, white) + circle(16, 16, 14, blend(...hues.cherry, -25)),
    },
    { cancelledOrder: 'x' },
  ],

  // The doors of the Explore menu.
  [tile(hues.ember), { exploreeventbooking: 'ticket' }],
  [tile(hues.plum), { exploremusic: 'music-notes' }],
  [tile(hues.gold), { exploreevent: 'calendar-star' }],
  [tile(hues.teal), { explorequiz: 'lightbulb' }],
  [tile(hues.cherry), { explorenearbychurch: 'church' }],
  [tile(hues.leaf), { explorestore: 'storefront' }],
  [tile(hues.sky), { explorenews: 'newspaper' }],
  [tile(['#6FBF9B', '#2C7A5C']), { explorengo: 'hand-heart' }],
  [tile(hues.indigo), { explorewatch: 'monitor-play' }],
  [tile(hues.cocoa), { exploretalent: 'microphone-stage' }],
  [tile(hues.rose), { explorematrimony: 'heart' }],
];

// On a ground the bold stroke stays readable where the filled form would be a block.
const strokes = new Set([
  'x',
  'check',
  'caret-left',
  'caret-right',
  'arrow-u-up-left',
  'magnifying-glass',
  'download-simple',
]);

/**
 * Takes the name of the glyph, not of the file. The drawing measures 32 by 32 points whatever
 * `size` says, so grounds and positions can count on these coordinates.
 */
function icon(name: string, { colour, weight = 'fill', accent, ground, size = 32 }: Look) {
  // The test needs a ground: the 'x' of `crossRedBg` turns bold although its look sets no weight,
  // while the 'x-circle' of `cancel` keeps its regular one. Glyphs outside the set keep their
  // weight on a ground too, such as the regular bookmark of `saveNews`.
  const form = ground && strokes.has(name) ? 'bold' : weight;
  // On a ground, 18 points leave a margin of 7 on each side. Even the corners of that square are
  // less than 13 points from the centre, so the glyph stays within a disc, whose radius is 16, and
  // within the ring. A missing `accent` makes `glyph` fall back to `colour` and show the second
  // tone at a quarter of the opacity.
  const shape = glyph(name, ground ? 18 : 32, colour, form, accent);
  // The ground comes first, or it would hide the glyph, which is drawn around 0, 0 and therefore
  // moved to the middle. The density gives three pixels for each point of `size`: 16 leads to 1.5
  // and 48 pixels a side, 32 to 3 and 96, and 50 to 4.6875 and 150.
  return canvas(32, 32, (ground ?? '') + at(16, 16, shape), { density: (size / 32) * 3 });
}

/**
 * Flattens the rows into pairs of file name and drawing. This calls `icon` at once, so `looks` and
 * `strokes` must be set up above; the function itself could stand anywhere. A glyph name that the
 * icon set lacks stops the import here.
 */
export const icons: Record<string, Drawing> = Object.fromEntries(
  looks.flatMap(([look, glyphs]) =>
    Object.entries(glyphs).map(([file, name]) => [file, icon(name, look)]),
  ),
);

// This one isn't square, so it is drawn by hand: 20 by 28 points, or 60 by 84 pixels. The head is
// a half circle of radius 9 around 10, 10, which leaves a margin of 1 point, and the tip lies in
// the middle at 10, 27.5, just above the lower edge. In the drawing after it, the mask cuts a hole
// of radius 8 for a dot of 5.5, so a gap of 2.5 points stays clear.
icons.map_marker = canvas(
  20,
  28,
  path('M10 27.5C7 21 1 16.5 1 10A9 9 0 0 1 19 10C19 16.5 13 21 10 27.5Z', signal) +
    circle(10, 10, 3.5, white),
);

/** The dot stands free of the envelope, so that a tint leaves both to be seen. */
icons.event_invite_new = canvas(
  32,
  32,
  `<mask id="free"><path d="M0 0H32V32H0Z" fill="#fff"/>${circle(26, 8, 8, '#000')}</mask>` +
    `<g mask="url(#free)">${at(16, 16, glyph('envelope-simple', 32, white, 'regular'))}</g>` +
    circle(26, 8, 5.5, white),
);
