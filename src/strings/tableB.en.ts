/** What a referral can bring in place of a credit, as the experiments write it. */
export const AMAZON = "amazon";

/**
 * The English texts by key, in the form that `lookUp` takes: a text, or a function that returns a
 * text or a list of texts. Screens ask by key, so renaming a key also concerns its callers and its
 * translation. Some entries are only parts of a sentence. Their order and the spaces at their ends
 * belong to the text, as in "If this applies to you, you can ", which needs its last space before
 * the link that follows. The keys in capitals are the codes of skills, so they must be spelled
 * exactly like the codes they are looked up by.
 */
export const english = {
  language: "en-US",

  // Buttons and words that many screens share
  accept: "ACCEPT",
  and: "and",
  at: "at",
  back: "BACK",
  cancel: "CANCEL",
  close: "CLOSE",
  confirmed: "Confirmed!",
  delete: "DELETE",
  description: "DESCRIPTION",
  done: "DONE",
  edit: "EDIT",
  enable: "Enable",
  error: "Error",
  finish: "Finish",
  got_it: "GOT IT",
  got_it_action: "GOT IT",
  home: "Home",
  learn_more: "Learn more",
  less: "less",
  link_cannot_be_opened: "This link can't be opened here.",
  logout: "SIGN OUT",
  maybe_later: "MAYBE LATER",
  more: "more",
  nevermind: "NEVERMIND",
  next: "NEXT",
  no: "NO",
  no_thanks: "No Thanks",
  not_now: "Not Now",
  ok: "OK",
  open: "OPEN",
  or: "or",
  profile: "Profile",
  save: "SAVE",
  save_changes: "Save changes",
  search: "Search",
  show_or_hide: "Show or hide",
  skip: "skip",
  something_went_wrong: "Something went wrong. Please try again.",
  submit: "Submit",
  tap_here: "Tap here",
  type_name: "Type name",
  for_more_details: "for more details",
  no_connection_to_kelvo: "We can't reach Kelvo right now. Check your connection and try again.",
  unknown_whether_sent: "We don't know whether this was sent.",
  no_posts_yet: "No posts yet",
  no_notifications_yet: "No notifications yet",
  post_not_sent: "Your post wasn't sent.",
  comment_not_sent: "Your comment wasn't sent.",
  last_change_under_way: "Your last change is still on its way. Please try again soon.",
  last_try_went_through:
    "Your last try went through after all. Have a look at it before you go on.",
  try_again: "TRY AGAIN",
  version: "Version",
  warning: "Warning",
  yes: "YES",

  // Tabs
  shifts_tab: "SHIFTS",
  profile_tab: "ME",
  inbox_tab: "INBOX",
  more_tab: "MORE",
  network: "NETWORK",

  // Asking for a rating in the app store
  are_you_enjoing_kelvo: "Do you love working on Kelvo? Please rate us in the App Store!",
  do_you_love_the_kelvo_app: "Do you love the Kelvo app? Please rate us in the App Store!",
  not_really: "Not Really",
  sorry_to_hear_that: "Sorry to hear that. Would you like to give us some feedback?",
  give_feedback: "Leave Feedback",
  feedback: "Feedback from a Pro",
  feedback_from_a_customer: "Feedback from a Customer",

  // Signing up: the account
  step: "Step",
  create_account_title: "Create your account",
  create_account_subtitle: "It only takes a few minutes.",
  create_account_cta: "CREATE ACCOUNT",
  first_name: "FIRST NAME",
  last_name: "LAST NAME",
  email: "EMAIL",
  phone_number: "MOBILE PHONE NUMBER",

  // Signing up: work history and photo
  add_work_history_title: (firstName: string) => `We're glad to have you with us, ${firstName}`,
  add_work_history_step_2: "Where have you worked?",
  add_work_history_description:
    "Your work history helps restaurants and people you've worked with find you.",
  add_work_history_cta: "ADD WORK HISTORY",
  show_off_your_best_side: "Show off your best side",
  soigne_now_lets_build_your_connections: "Soigné! Now let's build your connections",
  corvane_onboarding_step_3_title: "Add a profile photo",
  corvane_onboarding_step_3_subtitle:
    "A friendly face helps restaurants and other Pros recognize you.",
  add_profile_pic_cta: "ADD A PROFILE PHOTO",
  next_find_your_network: "NEXT: FIND YOUR NETWORK",
  profile_cta: "GO TO MY PROFILE",

  // Signing up: connections
  next_sync_mobile_contacts: "NEXT: SYNC YOUR CONTACTS",
  sync_contacts_title: "Connect with people you know",
  sync_contacts_subtitle: "Kelvo is better with people you've worked with.",
  sync_contacts_step_title: "Sync your phone contacts",
  sync_contacts_cta: "SYNC CONTACTS",
  // Returns three parts and not one text, so the caller can set the middle one, with the number,
  // apart from the rest. None of them has a space at its ends: whoever puts them on one line must
  // add the spaces. For 1 the middle part is "1 connection", for 3 it is "3 connections". A
  // translation has to return a list as well, because callers expect one.
  contacts_work_history: (count: number) => [
    "We found",
    `${count} connection${count > 1 ? "s" : ""}`,
    "you might already know based on work history.",
  ],
  // One whole sentence, unlike the entry above, so it can be shown as it is. The ending depends on
  // the count being exactly 1: that gives "1 contact", while 2 gives "2 contacts" and 0 gives "0
  // contacts". The number is written without separators, so 1200 reads "1200 contacts".
  contacts_connections_results: (count: number) =>
    `You've already got ${count} contact${count === 1 ? "" : "s"} on Kelvo!`,
  find_more_people_you_already_know: "Find more people you already know",
  sync_contacts: "Sync contacts",
  we_upload_your_contacts: "We upload your contacts to suggest new connections.",
  find_your_network_already_on_kelvo: "See who from your phone is already on Kelvo",
  jumpstart_your_kelvo_network: "Jumpstart your Kelvo network",
  discover_industry_people: "Discover people you may know from the industry",

  // Verifying the phone number
  please_secure_your_account: "Please secure your account",
  phone_verification_cta_description:
    "Verify your phone number, so that only you can get into your account.",
  text_me_my_verification_code: "TEXT ME MY VERIFICATION CODE",
  please_verify_your_number: "Please verify your phone number",
  // The line break puts the number on a line of its own, so the text needs a place that is at
  // least two lines high. The phone number goes in just as the caller passes it. Spaces, brackets
  // or hidden digits are therefore the caller's business, and an empty text leaves the second line
  // empty.
  a_6_digit_verification_code: (phone: string) =>
    `A 6 digit verification code was sent to\n${phone}`,
  enter_code_here: "Enter code here",
  your_code: "YOUR CODE",
  resend_code: "Resend code",
  invalid_code: "That code isn't right. Please check it and try again.",
  verify_phone_number: "Verify phone number",
  verified: "verified",
  unverified: "unverified",

  // Resetting the password
  reset_my_password: "RESET MY PASSWORD",
  no_associated_user_or_phone:
    "We couldn't find an account with this email, or it has no phone number to text a code to.",
  // The email address stands between these two
  instructions_on_how_to_reset: "Instructions on how to reset your password will be sent to",
  if_it_exists_in_our_system: "if it exists in our system.",
  verification: "VERIFICATION",
  a_6_digit_reset_code_sent_to: "A 6 digit reset code was sent to",
  enter_it_here: "Enter it here",
  to_reset_your_password: "to reset your password",
  code_sent: "Code sent!",
  code_used_up: "This code can't be used any more. Please ask for a new one.",
  send_to_email: "Send to my email",
  email_sent: "Email sent!",
  reset_password: "RESET PASSWORD",
  new_password: "NEW PASSWORD",
  confirm_new_password: "CONFIRM NEW PASSWORD",
  characters_8_64: "8 to 64 characters",
  change_password: "CHANGE PASSWORD",
  invalid_password: "Invalid password",
  password_mismatch: "The two passwords don't match.",
  unable_to_set_password: "We couldn't set your password. Please try again.",
  password_updated: "Password updated!",
  you_can_now_login_to: "You can now sign in with your new password.",
  password_may_be_changed:
    "Your password may have been changed already. Please try to sign in with the new one.",

  // Choosing a photo
  select_a_photo: "SELECT A PROFILE PHOTO",
  photo_instructions: "Choose a clear photo of your face, without sunglasses or a hat.",
  photo_library: "Photo Library",
  take_photo: "Take Photo",
  photo_access: "Photo Access",
  photos_permission: "Enable photo access to select a profile photo from your library",
  camera_permission:
    "To use this feature we need permission to use your camera. Enable access in your Settings now?",
  upload_avatar_failed: "Upload avatar failed.",

  // Addresses and dates
  address: "Address",
  street_address: "STREET ADDRESS",
  address1: "ADDRESS LINE 1",
  address2: "ADDRESS LINE 2",
  apt_number: "Apartment/Unit # (optional)",
  city: "CITY",
  state: "STATE",
  zip: "ZIP",
  location: "LOCATION",
  city_state: "City, State",
  invalid_location: "Invalid location",
  location_description:
    "We will show you relevant content and opportunities based on your location. You can always change it later.",
  select_a_date: "Select a date",
  month: "Month",
  previous_month: "Previous month",
  next_month: "Next month",
  year: "Year",
  hour: "Hour",
  minute: "Minute",
  jan: "January",
  feb: "February",
  march: "March",
  april: "April",
  may: "May",
  june: "June",
  july: "July",
  aug: "August",
  sep: "September",
  oct: "October",
  nov: "November",
  dec: "December",

  // Payment methods
  payment_methods: "PAYMENT METHODS",
  add_payment_method: "ADD PAYMENT METHOD",
  debit_card: "Debit Card",
  direct_deposit: "Direct\nDeposit",
  check_by_mail: "Check by\nMail",
  ach_bank_transfer: "ACH Bank Transfer",
  credit_card: "Credit Card",
  check: "Check",
  by_mail: "By Mail",
  name_on_card: "NAME ON CARD",
  card_number: "CARD NUMBER",
  exp_date: "EXP. DATE",
  invalid_card_number: "Invalid Card Number!",
  routing_number: "ROUTING NUMBER",
  account_number: "ACCOUNT NUMBER",
  bank_account_connected: "Bank account connected",
  bank_account_connected_instructions:
    "We've sent two small deposits to your account. When they appear on your bank statement, come back and confirm their amounts.",
  verify_bank_account_toast: "Please verify your bank account",
  verify: "VERIFY",
  bank_account_verified: "Bank account verified",

  // The time until a gig, and being late for it
  gig_has_started: "Gig has started",
  gig_starts_in: "Gig starts in",
  interview_has_started: "Interview has started",
  interview_starts_in: "Interview starts in",
  late_by: "Late by",
  day: "DAY",
  days: "DAYS",
  // The unit is both the argument and the English word that gets printed. That works because all
  // three units form their plural with an "s": 1 and "hour" give "1 hour", 5 and "minute" give "5
  // minutes", 0 and "day" give "0 days". A unit with another plural would need a case of its own.
  // A translation receives the same English unit names and has to turn them into its own words.
  // The count isn't rounded, so 1.5 gives "1.5 hours".
  so_long: (count: number, unit: "minute" | "hour" | "day") =>
    `${count} ${unit}${count === 1 ? "" : "s"}`,
  // Puts the number before a capitalized "Days", so 3 gives "3 Days". `so_long` above writes "3
  // days" in small letters and also knows the singular, so the two can't replace each other
  // without a visible change.
  count_days: (count: number) => `${count} Days`,

  // Pay
  earn: "EARN",
  earnings: "Earnings",
  gross_earnings: "Gross Earnings",
  estimated_earnings: "Estimated earnings",
  estimated_gross_earnings: "Estimated Gross Earnings",
  estimated_fee: "Estimated fee",
  applied_promo_code: "Promo code applied",
  date: "Date",
  time: "Time",
  rate: "Rate",
  overtime_rate: "Overtime",
  doubletime_rate: "Double-time",
  // Returns only the unit, and the caller writes the number. Called without a count it gives the
  // singular, as the default is 1. Exactly 1 is singular and everything else plural, so 0, 0.5 and
  // 8 all give "hrs". This differs from `hour_short` and `hours_short` below, which are in
  // capitals and leave the choice between the two to the caller.
  hr: (count = 1) => (count === 1 ? "hr" : "hrs"),
  year_short: "yr",
  years_short: "yrs",
  month_short: "mo",
  months_short: "mos",
  hour_short: "HR",
  hours_short: "HRS",
  overtime: "OVERTIME",
  doubletime: "DOUBLE-TIME",
  doublehour: "DOUBLE-HOUR",
  doublehours: "DOUBLE-HOURS",
  shift_rate_tooltip:
    "W-2 shifts have a higher rate for overtime and double-time, as the law requires.",
  shift_rate_disclaimer: "Any unpaid breaks have been removed from the hours above.",

  // Breaks, as in "Two paid 10 mins rest breaks"
  paid: "paid",
  unpaid: "unpaid",
  of: "of",
  mins: "mins",
  rest_break: "rest break",
  rest_breaks: "rest breaks",
  meal_break: "meal break",
  meal_breaks: "meal breaks",
  w2_shift_breaks: "W-2 SHIFT BREAKS",
  shift_breaks_tooltip: "By law, Pros who work a W-2 shift must get these breaks.",
  shift_break_disclaimer:
    "Breaks are not tracked with the app. Please coordinate breaks with your Kelvo Pro.",

  // Start and end codes, and the record of when a gig started and ended
  check_in_out_records: "Check-in and check-out records",
  started_gig: "Started gig: ",
  start_code_entered: "Start code entered: ",
  ended_gig: "Ended gig: ",
  end_code_entered: "End code entered: ",
  shift_not_ended: "Not ended yet",
  code_not_entered: "Not entered",
  code_required: "CODE REQUIRED",
  code_required_description_book:
    "Your Pro needs a start code and an end code for this shift. The on-site contact gives them both.",
  require_shift_start_end_codes: "Request start and end codes",
  require_shift_start_end_codes_description:
    "Your Pro gets a code from the on-site contact to start the shift, and another one to end it.",

  // The on-site contact
  talk_with_onsite_contact: "Talk with your on-site contact",
  contact: "Contact",
  call: "Call",
  text: "Text",
  sms: "SMS",
  device_not_support: "Your device doesn't support sending texts",

  // Shifts that belong together
  this_shift_lasts_for_multiple_days: "This gig lasts for several days",
  shift_availability_warning: "Please make sure that you're available on all of these days.",
  this_is_part_of_a_multiday_shift: "This is part of a multi-day shift",
  multiday_description: "I prefer one Pro for this set of shifts",
  multiday_checkbox_tooltip:
    "Select this to allow one Pro to accept all the shifts in this booking. Choose from two options below.",
  multiday_type: "Multiday Type",
  multiday_type_preferred: "Prefer the same pro (recommended)",
  multiday_type_preferred_description:
    "We find one Pro who can accept this entire set of shifts. If we can't find a Pro to accept all shifts, then each one becomes available to all Pros.",
  multiday_type_required: "Require the same pro",
  multiday_type_required_description:
    "We find one Pro who must be able to accept all shifts in this booking.",
  multiday_edit_other_shifts_title: "1 shift successfully updated",
  multiday_edit_other_shifts_description:
    "Would you like to make changes to any of the other shifts in this group?",

  // Booking: who can accept a shift
  customer_exclusivity: "Exclusive shift",
  exclusivity_header: "Who can accept these shifts?",
  favorites_first: "All Pros - My Favorites Preferred",
  favorites_first_description:
    "Your favorites get the offer first. If none of them can make it, all Pros can accept.",
  favorites_only: "My Favorites Only",
  favorites_only_description: "Only Pros whom you marked as favorites can accept.",
  favorites_and_past_pros: "My Past Pros Only",
  favorites_and_past_pros_description:
    "Only your favorites and Pros who have worked at this location before can accept.",
  not_enough_past_pros:
    "You can choose this once this location has more shifts in the books. Pros with a negative review are not included.",
  not_enough_favorites:
    "You can choose this once you've reviewed more shifts and marked more Pros as favorites.",

  // Booking: another price
  confirm_price_change: "Confirm price change",
  price_change_copy:
    "To increase the likelihood of a match, we will need to increase the rate of this shift from",
  price_decrease_copy: "The rate of this shift goes down from",
  price_change_cancel: "Nevermind",
  price_change_accept: "Accept price change",
  price_change_override: "Keep the current price",

  // The calendar: days, and how the search for a Pro is going
  no_shifts_booked_past: (day: string) => `No shifts were booked on ${day}`,
  // The counterpart of the entry above for days that are still to come. The table doesn't know
  // today's date, so the caller compares the days and picks one of the two. The day arrives as a
  // finished text in the reader's language and follows "for" directly. It must therefore not bring
  // a preposition of its own: "Monday" gives "No shifts booked for Monday".
  no_shifts_booked_future: (day: string) => `No shifts booked for ${day}`,
  finding_pros: "FINDING PROS",
  finding_favorites: "FINDING A FAVORITE",
  finding_past_pros: "FINDING A PAST PRO",
  matched_with_pro: "MATCHED WITH A PRO",
  matched_with_returning: "MATCHED WITH A RETURNING PRO",
  matched_with_favorite: "MATCHED WITH A LOCATION FAVORITE",
  pro_unaccepted_shift_status:
    "The previous Pro couldn't make it anymore. Hang tight! We're finding you a replacement.",

  // Reviews
  rate_me: "RATE ME",
  write_a_review: "Write a review",
  // Takes the remaining time as a finished text with its unit, since it stands in the middle of
  // the sentence. What `so_long(2, "hour")` returns fits, for example: "You have 2 hours left to
  // complete this review". Nothing here checks whether any time is left, so the caller has to stop
  // showing this once the time is up. An empty text would leave a gap in the sentence.
  shift_review_countdown: (timeLeft: string) => `You have ${timeLeft} left to complete this review`,

  // What to wear
  black_boh: "Black BOH",
  black_boh_des: "Black chef coat or plain black T-shirt, black pants, and black non-skid shoes.",
  white_boh: "White BOH",
  white_boh_des: "White chef coat or plain white T-shirt, black pants, and black non-skid shoes.",
  black_bistro: "Black Bistro",
  black_bistro_des: "Black button-down shirt, black pants, and black non-skid shoes.",
  white_bistro: "White Bistro",
  white_bistro_des: "White button-down shirt, black pants, and black non-skid shoes.",
  formal: "Formal",
  formal_des: "White dress shirt, black suit, black tie, and black dress shoes.",
  black_bistro_formal: "Black Bistro Formal",
  black_bistro_formal_des:
    "Black dress shirt, black dress pants, black tie, and black dress shoes.",
  casual: "Casual",
  casual_des: "Clean T-shirt, jeans without holes, and closed-toe non-skid shoes.",
  custom: "Custom",

  // What a Pro of each role does
  prep_cook_exp: "Helps with bulk food prep for service in your restaurant or for your event.",
  line_cook_exp:
    "Capable of prepping, maintaining and executing an entry level station in a restaurant.",
  dishwasher_exp: "Washes dishes, utensils, pots, pans, and food prep equipment. ",
  dish_cleaning_exp:
    "A hybrid role. This Pro washes dishes as well as wipes down the kitchen and takes out trash.",
  dish_prep_exp: "A hybrid role where you can expect this Pro to wash dishes as well as prep food.",
  pastry_cook_exp: "Assists with baking and pastry production.",
  oyster_shucker_exp:
    "Does exactly as the name suggests. Expect them to arrive ready to shuck efficiently. ",
  event_cook_exp: "Qualified prep or line cooks who can help assemble food at your event.",
  event_server_exp:
    "Event setup/takedown, passes appetizers, refills beverages, and engages in light customer service.",
  busser_exp:
    "Supports FOH staff by clearing and resetting tables as well as refilling water glasses.",
  barback_exp:
    "Refills ice, restocks bar and garnishes, changes kegs, and washes glassware. Does not work the register.",
  foh_support_exp:
    "Busses, runs food, checks coats, refills water, resets tables, restocks, interacts with customers, and services linens.",
  bartender_exp:
    "Takes drink orders and pours beer, wine, and alcoholic or non-alcoholic drinks. Builds cocktails depending on skill.",
  barista_exp:
    "Makes coffee/espresso drinks, helps stock items, runs food, and can assist in light prep work. ",
  cleaner_exp: "Cleans walls, floors, equipment, hoods, bathrooms, and take out trash.",
  cashier_exp:
    "Helps to take orders, stock, and clean. Will also have general knowledge of POS systems.",

  // Offering a job
  recurrence: "RECURRENCE",
  repeats: "Repeats",
  all_of_the_above: "All of the above",
  employment_type: "EMPLOYMENT TYPE",
  part_time_text: "Part-time",
  full_time_text: "Full-time",
  wage_range: "WAGE RANGE",
  wage_range_subtext: "The lowest and the highest pay for this job",
  approximate_tips: "APPROXIMATE TIPS",
  approximate_tips_subtext: "About how much your team makes in tips per shift",
  job_description: "JOB DESCRIPTION",
  position_location: "JOB LOCATION",
  position_location_description: "Where your new team member will work",
  required_shifts: "REQUIRED SHIFTS",
  required_shifts_description: "The shifts that your new team member must be able to work",
  interview: "Interview",
  interview_location: "INTERVIEW LOCATION",
  interview_location_description: "Where you'll meet the candidates",
  interview_contact: "INTERVIEW CONTACT",

  // Work experience
  work_experience: "WORK EXPERIENCE",
  add_new_experience: "ADD NEW EXPERIENCE",
  add_experience: "Add Experience",
  edit_experience: "Edit Experience",
  add_more_experience: "+ ADD MORE EXPERIENCE",
  add_role_location: "+ ADD ANOTHER ROLE FOR THIS LOCATION",
  add_description: "JOB DESCRIPTION",
  delete_role: "DELETE ROLE",
  currently_works_here: "Currently works here",
  present: "Present",

  // Connections
  connections: "CONNECTIONS",
  connection: "CONNECTION",
  my_connections: "MY CONNECTIONS",
  // The name goes in unchanged while the words around it are in capitals. So the caller should
  // pass the name in capitals too: "ANA" gives "ANA'S CONNECTIONS". The ending is the same for all
  // names, including those that end in an "s". For the reader's own list there is
  // `my_connections`, which needs no name.
  user_connections: (firstName: string) => `${firstName}'S CONNECTIONS`,
  mutual: "MUTUAL",
  other_connections: "OTHER CONNECTIONS",
  shared_connection: "shared connection",
  shared_connections: "shared connections",
  get_connected: "Get connected",
  no_connections: "No connections",
  connections_empty_state: "Any people you've connected with through Kelvo will appear here.",
  connect: "CONNECT",
  connect_action: "CONNECT",
  ignore: "IGNORE",
  sent: "INVITATION SENT",
  connections_connected_status: "Connected",
  connections_remove_this_connection: "Remove this connection?",
  remove_connections:
    "Removing a connection from your network will restrict your ability to send messages to that person.",
  // The member's name stands between these two
  remove_connections_confirm: "Are you sure you want to remove",
  remove_connections_confirm_2: "as a connection?",
  message_education_no_invite_header: "Connect to message",
  message_education_no_invite_body:
    "Direct messaging is only available once someone has accepted your connection request.",
  message_education_outbound_invite_header: "Hang tight",
  message_education_outbound_invite_body:
    "Your connection request has been sent. Once the other member accepts your request to connect, you will be able to message them directly through Kelvo.",
  message_education_inbound_invite_header: "Message your connections",
  message_education_inbound_invite_body:
    "Once connected, you can message members directly through Kelvo.",

  // Invitations and suggestions
  invitation: "INVITATION",
  invitations: "INVITATIONS",
  pending_invites: "PENDING INVITES",
  invites: "INVITES",
  // Expects a heading that is already translated, in the plural and in capitals, because it
  // follows "NO" directly and isn't changed here. With the text of `connections` from this table
  // the result is "NO CONNECTIONS", with that of `invitations` it is "NO INVITATIONS". A heading
  // in small letters would come out half in capitals.
  no_people: (title: string) => `NO ${title}`,
  no_invites: "No invites",
  we_ll_notify_you: "We'll notify you when you get an invitation to connect.",
  suggested: "SUGGESTED",
  suggested_connection: "SUGGESTED CONNECTION",
  suggested_connections: "SUGGESTED CONNECTIONS",
  no_suggestions: "No suggested connections",
  no_suggestions_subtitle:
    "Try again later. If your contacts are synced, we'll let you know if any of your contacts join Kelvo.",
  invited_you_to_kelvo: "Invited you to Kelvo",
  also_worked_at: "Also worked at",
  from_your: "From your",
  phone_contacts: "phone contacts",
  // By its wording the count is what is still hidden and not the total, so the caller does the
  // subtraction. With 12 people of whom 5 are shown it passes 12 - 5 = 7 and gets "SHOW 7 MORE".
  // The wording needs no plural, so 1 works as well. For 0 the caller should leave the button out.
  show_n_more: (count: number) => `SHOW ${count} MORE`,
  // Here the wording asks for the total, including those on the screen already. In the same
  // example of 12 people with 5 shown, the caller passes 12 and gets "SHOW ALL 12". Mixing up the
  // two entries raises no type error, since both take one number, but it would promise the wrong
  // count.
  show_all_n: (count: number) => `SHOW ALL ${count}`,

  // Searching for people
  search_the_kelvo_network: "Search the Kelvo network",
  find_and_connect_with_friends:
    "Find and connect with friends and colleagues you know. Once connected, you can message each other.",
  search_name_or_business: "SEARCH NAME OR BUSINESS",
  first_and_last_name: "FIRST & LAST NAME",
  business: "BUSINESS",
  result: "RESULT",
  results: "RESULTS",
  no_results_found: "No results found",
  check_your_spelling: "Check your spelling and try again, or search for someone else.",

  // Finding people by the phone's contacts
  tap_to_sync_contacts: "Tap to sync contacts",
  syncing_contacts: "Syncing contacts",
  find_kelvo_connections: "Find Kelvo connections you already know",
  would_you_like_us_to_find_contacts: "Would you like us to find contacts to connect to?",
  // These three are one sentence
  by: "By",
  syncing_your_phone_contacts: "syncing your phone contacts",
  you_can_find_people:
    "you can find people you already know on Kelvo. We upload your contacts to suggest new connections.",
  no_contacts: "NO CONTACTS",
  please_make_sure_allow: "Please make sure you have allowed Kelvo access your contacts.",

  // Connections who work at the same place
  gig_connections: "GIG CONNECTIONS",
  previously_worked: "PREVIOUSLY WORKED",
  connections_that_have_worked_a_gig:
    "Connections that have worked a gig at this location in the past.",
  no_connections_previously_worked: "No connections previously worked",
  any_connections_that_have_worked:
    "Any connections that have worked a gig at this location in the past will appear here. ",
  working_with_you: "WORKING WITH YOU",
  connections_with_overlapping_gigs: "Connections with overlapping gigs at this same location.",
  no_connections_working_with_you: "No connections working with you",
  any_connection_with_overlapping_gigs:
    "Any connection with overlapping gigs at this same location will appear here.",

  // Messages
  send_message: "Send message",
  write_a_message: "WRITE A MESSAGE",
  message_not_sent: "Your message could not be sent. Please try again.",
  new_message: "New message",
  all_messages: "All messages",
  all_connections: "All connections",
  search_connection: "Search connection name",
  no_ongoing_messages_title: "Your inbox is empty",
  no_ongoing_messages_subtitle_can_initialize:
    "Send a message to any of your connections to change that!",
  no_ongoing_messages_subtitle_cannot_initialize:
    "Your on-site contact from any gig may start a conversation. You can read and reply to those messages here.",
  no_ongoing_messages_subtitle_default: "Start a conversation with your connections",
  // Above a chat, as in "2 gigs coming up"
  gig: "gig",
  gigs: "gigs",
  shift: "shift",
  shifts: "shifts",
  coming_up: "coming up",
  in_the_past: "in the past",
  upcoming_shifts: "UPCOMING SHIFTS",
  past_shifts: "PAST SHIFTS",
  // Below a member's roles, as in "2 shifts completed"
  shift_completed: "completed",
  shifts_completed: "completed",

  // Reporting abuse
  report: "REPORT",
  no_such_conversation: "This conversation isn't there.",
  message_abuse_report_title: "Let us know why you're reporting this conversation",
  message_abuse_report_subtitle: "We won't notify the sender",
  message_abuse_report_title_custom_input:
    "To help keep abuse off Kelvo, we need a little more info from you",
  message_abuse_report_title_custom_input_placeholder: "What behavior are you reporting?",
  submit_report: "submit report",

  // The feed
  all_activity: "All activity",
  groups: "Groups",
  whats_on_your_mind: "What's on your mind",
  choose_a_group: "CHOOSE A GROUP",
  select_a_group_to_post_to: "Select a group to post to",
  show_more_groups: "Show more groups",
  join_groups_cta_header: "To write your first post, join a group",
  join_groups_cta_description:
    "Find your audience by exploring different communities and joining a group on Kelvo in the group tab.",
  go_to_groups: "GO TO GROUPS",
  over_character_limit: "Over character limit",
  mention_somebody: "Mention somebody",
  remove_picture: "Remove picture",
  post: "Post",
  posted: "Posted",
  posted_in: "Posted in",
  posted_to: "Posted to",
  update: "Update",
  edited: "Edited",
  like: "Like",
  likes: "LIKES",
  comment: "Comment",
  leave_a_thought: "LEAVE A THOUGHT",
  load_older_comments: "Load older comments",
  post_title: "Post",
  post_not_found: "Post not found",
  unauthorized_to_see_post: "You are not authorized to see this post",

  // The feed's notifications, as in "Ana and 2 others liked your post in Bartenders"
  group_notifications: "Feed notifications",
  letter_a_before_name_spanish_only: "",
  // Only the word; the number before it is written by the caller. The count means the people
  // besides the one who is named: with three who liked a post, one is named and 2 gives "others".
  // The return type is spelled out for the sake of translations. Without it TypeScript would infer
  // the two English words as the only results allowed, and `Translation` would then reject a
  // Spanish function that returns any other word.
  other: (count: number): string => (count === 1 ? "other" : "others"),
  liked_your_post_in: "liked your post in",
  liked_your_post_in_singular: "liked your post in",
  commented_on_your_post_in: "commented on your post in",
  commented_on_your_post_in_singular: "commented on your post in",
  mentioned_you_in_a_post_in: "mentioned you in a post in",
  mentioned_you_in_a_post_in_singular: "mentioned you in a post in",
  mentioned_you_in_a_comment_in: "mentioned you in a comment in",
  mentioned_you_in_a_comment_in_singular: "mentioned you in a comment in",

  // Groups
  explore_groups: "Explore groups",
  explore_groups_description:
    "Connect with members who share your interests and find your community.",
  your_groups: "Groups you're part of",
  member: "Member",
  members: "Members",
  join_group_short: "Join group",
  join_group_long: "Join group",
  preview: "PREVIEW",
  leave: "Leave",
  leave_group: "Leave group",
  // The group's name stands between "the" and "group?", so it should be the bare name:
  // "Bartenders" gives "Are you sure you want to leave the Bartenders group?". A name that ends in
  // "group" would make the word appear twice. The name isn't translated or shortened here, so a
  // long one makes a long heading.
  leave_group_heading: (group: string) => `Are you sure you want to leave the ${group} group?`,
  leave_group_subheading:
    "You'll miss out on the banter but can always rejoin later if you change your mind.",
  stay_in_group: "Stay in group",
  groups_survey_heading: "How are we doing?",
  groups_survey_paragraph:
    "We're always working to improve your experience with Kelvo, so we'd love to hear what's working and how we can do better",
  give_feedback_cta: "Give feedback",
  feedback_survey_title: "Feedback",
  closed_group: "Closed Group",
  what_are_closed_groups: "What are closed groups?",
  closed_group_description:
    "Closed groups are exclusive members-only content and discussions that are limited to invited or approved members who qualify.",
  role_closed_group_description_boh:
    "To access this group you must have worked a back of house role in the past. ",
  role_closed_group_description_foh:
    "To access this group you must have worked a front of house role in the past. ",
  // These three are one sentence
  closed_group_not_qualified_part_1: "If this applies to you, you can ",
  update_your_work_history: "update your work history",
  closed_group_not_qualified_part_2: " to reflect this experience.",

  // Inviting friends
  invite_friends: "INVITE FRIENDS",
  bring_your_community_together: "Bring your community together with Kelvo",
  bring_your_hospitaliy_community_together: "Bring your hospitality community together with Kelvo",
  your_invite_link: "Your invite link",
  your_invite_code: "Your invite code",
  share: "share",
  copied: "Copied!",
  corvane_invitation_description:
    "I want to connect with you on Kelvo. It's the biggest network for restaurants and food service.  By connecting, we can find the best jobs or recruit new team members quickly as the industry recovers.",
  your_invitation_has_been_sent: "Your invitation has been sent.",
  invite_friends_and_family: "Invite friends and family",
  invited_friends: "INVITED FRIENDS",
  invite_code: "INVITE CODE",
  mail: "Email",
  could_not_send_mail: "We couldn't send your email. Please try again.",
  facebook_app_not_installed: "The Facebook app isn't installed on your phone.",
  please_go_to_phone_settings_facebook:
    "To share this, go to your phone's Settings and sign in to Facebook.",
  please_go_to_phone_settings_twitter:
    "To share this, go to your phone's Settings and sign in to Twitter.",

  // Inviting Pros
  invite_pros: "INVITE PROS",
  invite_pros_title: "Invite Pros you'd love to work with",
  pro_app_invite_pros_subtitle:
    "You receive a referral bonus after your referral completes two gigs.",
  book_app_invite_pros_subtitle:
    "You receive a referral bonus after your referral completes two shifts.",
  // All three arguments are texts, so the compiler doesn't notice when two of them are swapped;
  // the order is inviter, code, link. The inviter's name appears twice, the second time with "'s",
  // and so can't be left empty without breaking both places. The link comes last, after a colon
  // and without a full stop, because apps that turn links into something to tap on may take a
  // closing mark for a part of the address.
  pro_referral_invitation_description: (inviter: string, code: string, link: string) =>
    `${inviter} invited you to become a Pro on Kelvo and work restaurant gigs when it suits you. Sign up with ${inviter}'s code ${code}: ${link}`,

  // Inviting restaurants
  invite_customers: "INVITE RESTAURANTS",
  invite_a_friend_to_become_a_customer: "Invite a friend who runs a restaurant",
  // The reward is a plain number of dollars. It is written as JavaScript prints it, without cents
  // or separators: 50 gives "$50", 1000 gives "$1000" and 12.5 gives "$12.5". So whole dollars
  // look best, and an amount in cents has to be converted before it gets here. The same holds for
  // the amounts in the entries that follow.
  pro_app_invite_customers_title: (reward: number) => `$${reward} for each Restaurant invite`,
  // The first amount goes to the restaurant that was invited, the second to the reader who invited
  // it. Both are numbers, so a swap goes unnoticed by the compiler and promises the wrong sums.
  // With 50 and 100, the referral gets $50 and the reader $100. The reward type decides only what
  // the referral gets: a gift card when it equals `AMAZON`, otherwise a credit. A missing or
  // unknown type therefore means a credit.
  pro_app_invite_customers_subtitle: (
    referralReward: number,
    referrerReward: number,
    rewardType?: string,
  ) =>
    rewardType === AMAZON
      ? `After your referral completes one gig, your referral receives a $${referralReward} Amazon gift card and you receive $${referrerReward}.`
      : `Your referral receives a $${referralReward} Kelvo credit, and you receive $${referrerReward} after your referral completes the gig.`,
  // Takes the same arguments as the entry above, so a screen can choose between the two and pass
  // the same values to either. For a gift card the words are the same in both. For a credit this
  // one doesn't mention what the referral gets, and the first amount stays unused: 50 and 100
  // without a type give only the reader's $100. A change to the gift card sentence has to be made
  // in both entries.
  pro_app_invite_customers_subtitle_ios: (
    referralReward: number,
    referrerReward: number,
    rewardType?: string,
  ) =>
    rewardType === AMAZON
      ? `After your referral completes one gig, your referral receives a $${referralReward} Amazon gift card and you receive $${referrerReward}.`
      : `You receive $${referrerReward} after your referral completes the gig.`,
  // The message that the invited restaurant itself reads, so "you" is the referral here and the
  // reward is the referral's amount, not the inviter's. The reward type comes second, unlike in
  // the entries above, where it is last and optional. TypeScript allows no required argument after
  // an optional one, so here it has to be passed, even if it is undefined.
  pro_app_customer_referral_invitation_description: (
    inviter: string,
    rewardType: string | undefined,
    reward: number,
    code: string,
    link: string,
  ) => {
    // Worked out once because two places in the sentence depend on it. The condition for the
    // reward and its kind have to change together, or the message would promise a gift card on the
    // terms of a credit.
    const isAmazon = rewardType === AMAZON;
    // The inserted condition brings its own leading space, so that nothing is left before the
    // comma when it is absent. For a gift card the middle reads "with the code X1 and completing
    // your first shift, you'll receive", for a credit it reads "with the code X1, you'll receive".
    // The link comes last, with no full stop behind it, as in the other messages that carry a
    // link.
    return `${inviter} invited you to find Pros for your restaurant on Kelvo. After signing up with the code ${code}${isAmazon ? " and completing your first shift" : ""}, you'll receive a $${reward} ${isAmazon ? "Amazon gift card" : "Kelvo credit"}: ${link}`;
  },
  // Names the kind of reward next to the amount, where the title for the Pro app above has the
  // amount alone. The kind comes from `customerReward`, so 100 without a type gives a "$100"
  // followed by the word for a credit. That function stands below the table. This works because
  // function declarations are available in the whole module, and it is called only when a screen
  // asks for the title.
  book_app_invite_customers_title: (reward: number, rewardType?: string) =>
    `$${reward} ${customerReward(rewardType)} for each Restaurant invite`,
  // Here the reward type decides what the reader gets, whereas in the Pro app's subtitle it
  // decides what the referral gets. The referral receives a credit in either case, and already on
  // signing up; the reader has to wait for the first completed shift. With 50, 100 and `AMAZON`
  // the referral gets a $50 credit and the reader a $100 gift card. Without a type both get a
  // credit.
  book_app_invite_customers_subtitle: (
    referralReward: number,
    referrerReward: number,
    rewardType?: string,
  ) =>
    `Your referral receives $${referralReward} in Kelvo credit upon signup, and you receive a $${referrerReward} ${customerReward(rewardType)} after your referral completes the shift.`,
  // Says nothing about what the referral gets, so the first amount isn't used, which its
  // underscore marks. It has to keep its place all the same: callers can pass the same three
  // values as to the entry above. Without it the referral's 50 would land in `referrerReward` and
  // the reader would be promised $50 instead of $100.
  book_app_invite_customers_subtitle_ios: (
    _referralReward: number,
    referrerReward: number,
    rewardType?: string,
  ) =>
    `You receive a $${referrerReward} ${customerReward(rewardType)} after your referral completes the shift.`,
  // Takes no reward type, because the invited restaurant gets a credit whatever the inviter
  // receives, as in the subtitle for this app. The amount is the referral's. It is a number
  // between texts, so a code passed in its place is a type error, while inviter, code and link can
  // be swapped without one. This is the second message for restaurants; the one for the Pro app
  // above promises its reward under other conditions.
  book_app_customer_referral_invitation_description: (
    inviter: string,
    credit: number,
    code: string,
    link: string,
  ) =>
    `${inviter} invited you to find Pros for your restaurant on Kelvo. Sign up with the code ${code} and receive a $${credit} Kelvo credit: ${link}`,

  // The terms of the referral program
  terms_and_conditions: "Terms and Conditions",
  general_referral_terms:
    "Application of referral bonuses are subject to approval. Kelvo reserves the right to modify, deny, or cancel referral bonuses. The referral bonus that will be honored is the referral bonus specified by the inviter's terms and conditions at the time of a referral's signup.",
  referring_restaurants: "Referring Restaurants",
  restaurants_terms_1: "Only restaurants that are new to Kelvo count as referrals.",
  // The same promise as in the Pro app's subtitle and invitation, in the words of the terms. The
  // three have to agree: a gift card needs one completed gig, while a credit comes as a promo code
  // on signing up. The reader's own amount doesn't depend on the type and is the second argument
  // here as well. Whoever changes a condition in one of these entries has to look at the others.
  pro_app_restaurant_referral_terms: (
    referralReward: number,
    referrerReward: number,
    rewardType?: string,
  ) => {
    // Decides both the condition and the kind of reward in the list below. Any type other than
    // `AMAZON`, and none at all, gives the terms for a credit.
    const isAmazon = rewardType === AMAZON;
    // Joined with nothing in between, so each part carries its own spaces and commas. The
    // condition begins with a space and the part after it with a comma. If the condition is empty,
    // the sentence closes without a gap: "with your referral code, your referral will receive a
    // promo code". With it the text reads "with your referral code and completes one gig, your
    // referral will receive a". A part added to the list has to bring its spaces along too.
    return [
      "After a new Kelvo restaurant signs up with your referral code",
      isAmazon ? " and completes one gig" : "",
      ", your referral will receive a ",
      isAmazon
        ? `$${referralReward} Amazon gift card`
        : `promo code for a $${referralReward} Kelvo credit`,
      `, and you will receive $${referrerReward}, which will be processed on the Monday following the completion of your referral's first gig.`,
    ].join("");
  },
  // The terms behind the subtitle for this app, with the same division: the reader's reward
  // follows the type and needs one completed shift, while the referral gets a credit on signing
  // up. The last sentence, about the email within 7 days, belongs to the gift card alone and is an
  // empty text otherwise. The part before it ends with the space that separates the two sentences,
  // since the parts are joined with nothing in between.
  book_app_restaurant_referral_terms: (
    referralReward: number,
    referrerReward: number,
    rewardType?: string,
  ) =>
    [
      `After a new Kelvo restaurant signs up with your referral code and completes one shift, you will receive a $${referrerReward} ${customerReward(rewardType)}`,
      ` and your referral will receive a $${referralReward} Kelvo credit upon signup. `,
      rewardType === AMAZON
        ? "Your gift card will be sent by email within 7 days of your referral completing their first shift."
        : "",
    ].join(""),
  referring_pros: "Referring Pros",
  pro_app_pro_referral_terms:
    "Once the new Kelvo pro who signs up with your referral code completes two gigs without a negative review, you will receive $100, which will be processed on the Monday following the completion of those two gigs.",
  book_app_pro_referral_terms:
    "Once the new Kelvo Pro who signs up with your referral code completes two shifts without a negative review, you will receive your referral bonus.",

  // Referral codes, and what people post with theirs
  referrals: "REFERRALS",
  refer_a_friend: "REFER A FRIEND",
  refer_a_restaurant: "REFER A RESTAURANT",
  your_referral_code: "YOUR REFERRAL CODE",
  referral_code_warning: "We don't know this referral code. Please check it and try again.",
  i_am_working_on_kelvo:
    "I'm working on Kelvo: restaurant gigs, whenever they suit me. Sign up with my code",
  i_have_been_making_extra: "I've been making extra money on Kelvo. Sign up with my code",
  work_in_restaurant: "Work in restaurants when it suits you",
  i_have_been_working_on_kelvo:
    "I've been working on Kelvo, and it's a great way for restaurants to find Pros. Sign up with my code",
  check_out_this_service: "Check out Kelvo for your restaurant",
  fill_your_shifts_with: "Fill your shifts with Pros from Kelvo",

  // Skills on a profile
  skills: "Skills",
  your_skills: "Your skills",
  add_skill: "Add skill",
  add_skills_to_build_reputation_and_network:
    "Share your skills on your profile to build your reputation on the network",
  add_some_skills: "Add some skills",
  add_your_first_skill: "Add your first skill",
  separate_each_skill_with_comma: "Separate each skill with a comma",
  add_skills_placeholder: "E.G. GRILL, PREP,",
  // Around what was typed, as in: Add "FLAMBÉ" as new skill(s). Spanish knows two forms
  add: (_infinitive?: boolean) => "ADD",
  as_new_skills: "as new skill(s)",
  show_all_skills: "Show all skills",

  // The skills by their codes
  KNIFE: "Knife",
  SAUTE: "Saute",
  GRILL: "Grill",
  PRESENTATION: "Presentation",
  MULTI_TASKING: "Multi-tasking",
  BUTCHERY: "Butchery",
  SUSHI: "Sushi",
  ROASTING: "Roasting",
  BAKING: "Baking",
  DISCIPLINED: "Disciplined",
  CARVING: "Carving",
  ORGANIZED: "Organized",
  POS_PROFICIENCY: "POS Proficiency",
  ACCURACY: "Accuracy",
  WINE_KNOWLEDGE: "Wine Knowledge",
  COCKTAIL_KNOWLEDGE: "Cocktail Knowledge",
  PRECISION: "Precision",
  LATTE_ART: "Latte Art",
  COFFEE_KNOWLEDGE: "Coffee Knowledge",
  CUSTOMER_SERVICE: "Customer Service",
  SERVING: "Serving",
  SCULLERY: "Scullery",
  POLISHING: "Polishing",
  FOOD_SAFETY: "Food Safety",
  SCALING: "Scaling",
  VIENNOISERIE: "Viennoiserie (flaky pastries)",
  PIPING: "Piping",
  MIGNARDISE: "Mignardise",
  PLATING: "Plating",
  ADVANCED_KNIFE_SKILLS: "Advanced Knife Skills",
  EXPEDITING: "Expediting",
  GARDE_MANGER: "Garde Manger",
  RECIPE_EXECUTION: "Recipe Execution",
  HIGH_VOLUME: "High Volume",
  PASTA_COOKING: "Pasta Cooking",
  MEAT_COOKING: "Meat Cooking",
  FISH_COOKING: "Fish Cooking",
  MEAT_BUTCHERY: "Meat Butchery",
  PIZZA_MAKING: "Pizza Making",
  FAMILY_MEAL: "Family Meal",
  ROTISSERIE: "Rotisserie",
  PORTION_CONTROL: "Portion Control",
  BREAD_MAKING: "Bread Making",
  FISH_BUTCHERY: "Fish Butchery",
  FRENCH_TOP: "French Top",
  WOODFIRE: "Woodfire",
  FLAT_TOP: "Flat Top",
  FRYING: "Frying",
  CHEESE_COURSING: "Cheese Coursing",
  EQUIPMENT_MAINTENANCE: "Equipment Maintenance",
  SAUCES: "Sauces",
  PASTA_MAKING: "Pasta Making",
  SMOKING: "Smoking",
  DRESSINGS: "Dressings",
  CHARCUTERIE: "Charcuterie",
  FINE_DINING: "Fine Dining",
  OYSTER_SHUCKING: "Oyster Shucking",
  INVENTORY: "Inventory",
  HEALTH_AND_SANITATION: "Health and Sanitation",
  RECEIVING: "Receiving/ Quality Control of Orders",
  SANITATION_AND_PH_CONTROL: "Sanitation and PH Control",
  THREE_COMPARTMENT_SINK: "3 Compartment Sink",
  MACHINE_WASH: "Machine Wash",
  SANIT: "Sanit (event catering)",
  DELICATE_GLASSWARE_AND_COOKWARE: "Delicate Glassware and Cookware",
  MACHINE_MAINTENANCE: "Machine Maintenance",
  BEER: "Beer",
  WELL_DRINKS: "Well Drinks",
  CRAFT_COCKTAILS: "Craft Cocktails",
  CUSTOMER_INTERACTIONS: "Customer Interactions",
  STANDARD_COCKTAILS: "Standard Cocktails",
  POURING_WINE: "Pouring Wine",
  SPEED: "Speed",
  TIKI: "Tiki",
  STRONG: "Strong",
  GLASSWARE_KNOWLEDGE: "Glassware Knowledge",
  SAFE_FOOD_HANDLING: "Safe Food Handling",
  BAR_SETUP: "Bar Setup",
  BAR_BREAKDOWN: "Bar Breakdown",
  KEG_ROTATION: "Keg Rotation",
  CASH_HANDLING: "Cash Handling",
  SEMI_AUTO_ESPRESSO: "Semi Auto Espresso",
  COFFEE_GRINDING: "Coffee Grinding",
  ESPRESSO: "Espresso",
  RIGHT_STEPS_OF_SERVICE: "Right Steps of Service",
  TABLE_SETTING: "Table Setting",
  CLEARING_TABLES: "Clearing Tables",
  SIDE_WORK: "Side Work",
  COAT_CHECK: "Coat Check",
  SEATING: "Seating",
  TABLE_MANAGEMENT_SOFTWARE: "Table Management Software",
  SETTING_UP_AND_TAKING_DOWN: "Setting Up/ Taking Down",
  LINENS: "Linens",
  CARRYING_DRINKS: "Carrying Drinks",
  CARRYING_3_PLATES: "Carrying 3 Plates",
  WINE_KEY: "Wine Key",
  READING_EVENT_ORDERS: "Reading Event Orders",
  MARKING_TABLES: "Marking Tables",
  TAKING_ORDERS: "Taking Orders",
  ALLERGY_KNOWLEDGE: "Allergy Knowledge",
  CARRYING_50LBS_OR_LESS: "Carrying 50lbs or Less",
  FOLLOWING_STEPS_OF_SERVICE: "Following Steps of Service",
  FRENCH_STYLE_OF_SERVICE: "French Style Service",
  TABLESIDE_SERVICE: "Tableside Service",
  HELP_CARRYING_OUT_FOOD: "Help Carrying Out Food",
  STOCKING: "Stocking",
  BREAD: "Bread",
  CAKES: "Cakes",
  COOKIES: "Cookies",
  LAMINATION_SKILLS: "Lamination Skills",
  CHOCOLATE: "Chocolate",
  CANAPE_SERVING: "Canapé and Hors d'ouevre Serving",
};

/**
 * Names the reward for a customer who brings in another one. The title, both subtitles and the
 * terms for that app all use it, so they can't name different rewards for the same type. It
 * returns the bare words, without an article or an amount. The callers put "$100 " or "a $100 "
 * before them, so both results have to fit after a number. The words are English, so a translation
 * can't use them.
 */
function customerReward(rewardType?: string) {
  // The comparison is exact, so capitals matter: a type of "AMAZON" in capitals isn't equal to the
  // constant, whose value is in small letters. Everything else, including undefined, counts as a
  // credit. A new kind of reward therefore needs a case here, and also in the entries above that
  // compare the type themselves.
  return rewardType === AMAZON ? "Amazon gift card" : "Kelvo credit";
}
