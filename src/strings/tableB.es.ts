/*
 * Holds the Spanish wording of the app as one object, with a key for each text and the same keys
 * checked against the English table when the code is compiled. Fixed texts are plain strings,
 * while texts that depend on a count, a name or a reward are functions that build the sentence
 * when called. A last group of entries reads its values from the English table as this module
 * loads, so that table has to be ready first. The referral texts also choose between two wordings
 * by comparing the reward type they are given with a shared constant.
 */
import { REFERRAL_REWARD } from "#/domain/constants/referrals";
import type { Translation } from "./lookUp";
import { english } from "./tableB.en";

/**
 * Read once when the module loads and then shared by the four referral texts that branch on the
 * reward type. Each compares with strict equality, so a value that differs even in letter case
 * gets the wording for the other reward. The constant must stay defined: a caller may leave the
 * reward type out, and undefined would then equal an undefined constant and select the Amazon gift
 * card wording for everyone who passes nothing.
 */
const { P2C_AMAZON_REWARD } = REFERRAL_REWARD;

/**
 * The satisfies check at the end tests this object against the type derived from the English table
 * without replacing its own inferred type, so callers still see which entries are functions and
 * what they take. Keys must be unique, as TypeScript rejects a repeated name in one literal. Some
 * strings are pieces of a longer line and carry their own spacing:
 * closed_group_not_qualified_part_1 ends in a space, part 2 begins with one, and started_gig ends
 * in a colon and a space. Trimming them would run words together. Line breaks such as the one in
 * direct_deposit are part of the text too.
 */
export const spanish = {
  language: "es",

  // Buttons and words that many screens share
  accept: "ACEPTAR",
  and: "y",
  at: "en",
  back: "ATRÁS",
  cancel: "CANCELAR",
  close: "CERRAR",
  confirmed: "¡Confirmado!",
  delete: "ELIMINAR",
  description: "DESCRIPCIÓN",
  done: "HECHO",
  edit: "EDITAR",
  enable: "Activar",
  finish: "Terminar",
  got_it_action: "ENTENDIDO",
  home: "Inicio",
  learn_more: "Más información",
  less: "menos",
  link_cannot_be_opened: "Este enlace no se puede abrir aquí.",
  logout: "CERRAR SESIÓN",
  maybe_later: "QUIZÁS DESPUÉS",
  more: "más",
  nevermind: "MEJOR NO",
  next: "SIGUIENTE",
  no_thanks: "No, gracias",
  not_now: "Ahora no",
  ok: "OK",
  open: "ABRIR",
  or: "o",
  profile: "Perfil",
  save: "GUARDAR",
  save_changes: "Guardar cambios",
  search: "Buscar",
  show_or_hide: "Mostrar u ocultar",
  skip: "saltar",
  something_went_wrong: "Algo salió mal. Inténtalo de nuevo.",
  submit: "Enviar",
  tap_here: "Toca aquí",
  type_name: "Escribe un nombre",
  for_more_details: "para más detalles",
  no_connection_to_kelvo: "No podemos conectar con Kelvo. Revisa tu conexión e inténtalo de nuevo.",
  unknown_whether_sent: "No sabemos si esto se envió.",
  no_posts_yet: "Aún no hay publicaciones",
  no_notifications_yet: "Aún no hay notificaciones",
  post_not_sent: "Tu publicación no se envió.",
  comment_not_sent: "Tu comentario no se envió.",
  last_try_went_through: "Tu último intento sí se completó. Revísalo antes de continuar.",
  try_again: "INTENTAR DE NUEVO",
  version: "Versión",
  warning: "Aviso",
  yes: "SÍ",

  // Tabs
  shifts_tab: "CHAMBAS",
  profile_tab: "YO",
  inbox_tab: "MENSAJES",
  more_tab: "MÁS",
  network: "RED",

  // Asking for a rating in the app store
  are_you_enjoing_kelvo: "¿Te encanta trabajar con Kelvo? ¡Califícanos en la App Store!",
  do_you_love_the_kelvo_app: "¿Te encanta la app de Kelvo? ¡Califícanos en la App Store!",
  not_really: "No mucho",
  sorry_to_hear_that: "Lo sentimos. ¿Te gustaría darnos tu opinión?",
  give_feedback: "Dar mi opinión",
  feedback: "Opinión de un Pro",
  feedback_from_a_customer: "Opinión de un cliente",

  // Signing up: the account
  step: "Paso",
  create_account_title: "Crea tu cuenta",
  create_account_subtitle: "Solo toma unos minutos.",
  create_account_cta: "CREAR CUENTA",
  first_name: "NOMBRE",
  last_name: "APELLIDO",
  email: "CORREO ELECTRÓNICO",
  phone_number: "NÚMERO DE CELULAR",

  // Signing up: work history and photo
  add_work_history_title: (firstName: string) =>
    `Estamos encantados de tenerte con nosotros, ${firstName}`,
  add_work_history_step_2: "¿Dónde has trabajado?",
  add_work_history_description:
    "Con tu historial laboral te encuentran los restaurantes y la gente con la que has trabajado.",
  add_work_history_cta: "AGREGAR HISTORIAL LABORAL",
  show_off_your_best_side: "Muestra tu mejor lado",
  soigne_now_lets_build_your_connections: "¡Soigné! Ahora haz crecer tu red",
  corvane_onboarding_step_3_title: "Agrega una foto de perfil",
  corvane_onboarding_step_3_subtitle:
    "Con una cara amable, los restaurantes y otros Pros te reconocen más fácil.",
  add_profile_pic_cta: "AGREGAR FOTO DE PERFIL",
  next_find_your_network: "SIGUIENTE: ENCUENTRA TU RED",
  profile_cta: "IR A MI PERFIL",

  // Signing up: connections
  next_sync_mobile_contacts: "SIGUIENTE: SINCRONIZA TUS CONTACTOS",
  sync_contacts_title: "Conéctate con gente que conoces",
  sync_contacts_subtitle: "Kelvo es mejor con la gente con la que has trabajado.",
  sync_contacts_step_title: "Sincroniza los contactos de tu teléfono",
  sync_contacts_cta: "SINCRONIZAR CONTACTOS",
  // Returns an array of three pieces instead of one string, so a caller can't use it like the
  // sentence functions around it. The order is fixed: lead-in, number with its noun, then the rest
  // of the sentence. No piece starts or ends with a space, so whoever puts them on one line has to
  // add the gaps. A count of 3 makes the middle piece "3 conexiones", because the ending "es" is
  // added above one. Keep the number in the middle piece, as the outer two are the same for every
  // count.
  contacts_work_history: (count: number) => [
    "Encontramos a",
    `${count} conexion${count > 1 ? "es" : ""}`,
    "que quizás ya conozcas de acuerdo a tu historial laboral.",
  ],
  // Unlike contacts_work_history, this gives one finished string. The plural "s" is left off for
  // exactly 1, so 1 reads "1 contacto" while 0 and 4 read "0 contactos" and "4 contactos", which
  // is how Spanish treats zero. The comparison is strict, so the count has to be a real number:
  // the text "1" would not equal 1 and would get the plural.
  contacts_connections_results: (count: number) =>
    `¡Ya tienes ${count} contacto${count === 1 ? "" : "s"} en Kelvo!`,
  find_more_people_you_already_know: "Encuentra a más gente que ya conoces",
  sync_contacts: "Sincronizar contactos",
  find_your_network_already_on_kelvo: "Mira quién de tu teléfono ya está en Kelvo",
  jumpstart_your_kelvo_network: "Arranca tu red en Kelvo",
  discover_industry_people: "Descubre a gente de la industria que quizás conozcas",

  // Verifying the phone number
  please_secure_your_account: "Protege tu cuenta",
  phone_verification_cta_description:
    "Verifica tu número de teléfono para que solo tú puedas entrar a tu cuenta.",
  text_me_my_verification_code: "ENVIARME MI CÓDIGO",
  please_verify_your_number: "Verifica tu número de teléfono",
  // The number goes on a line of its own, through the line break inside the template, so the place
  // that shows this text must allow more than one line. The phone number is inserted just as it is
  // passed, with no grouping or masking here; a caller that wants it formatted has to do so first.
  // The six digits are part of the wording, so a change in the length of the code means changing
  // this text as well. The password reset flow has its own variant, a_6_digit_reset_code_sent_to,
  // which takes no number.
  a_6_digit_verification_code: (phone: string) =>
    `Se envió un código de verificación de 6 dígitos a\n${phone}`,
  enter_code_here: "Escribe el código aquí",
  your_code: "TU CÓDIGO",
  resend_code: "Reenviar código",
  invalid_code: "Ese código no es correcto. Revísalo e inténtalo de nuevo.",
  verify_phone_number: "Verificar número de teléfono",
  verified: "verificado",
  unverified: "sin verificar",

  // Resetting the password
  reset_my_password: "RECUPERAR CONTRASEÑA",
  no_associated_user_or_phone:
    "No encontramos una cuenta con este correo electrónico, o no tiene un número de teléfono para enviarle un código.",
  // The email address stands between these two
  instructions_on_how_to_reset: "Enviaremos las instrucciones para restablecer tu contraseña a",
  if_it_exists_in_our_system: "si existe en nuestro sistema.",
  verification: "VERIFICACIÓN",
  a_6_digit_reset_code_sent_to: "Se envió un código de 6 dígitos a",
  enter_it_here: "Escríbelo aquí",
  to_reset_your_password: "para restablecer tu contraseña",
  code_sent: "¡Código enviado!",
  code_used_up: "Este código ya no se puede usar. Pide uno nuevo.",
  send_to_email: "Enviar a mi correo electrónico",
  email_sent: "¡Correo electrónico enviado!",
  reset_password: "RESTABLECER CONTRASEÑA",
  new_password: "CONTRASEÑA NUEVA",
  confirm_new_password: "REPITE LA CONTRASEÑA",
  characters_8_64: "De 8 a 64 caracteres",
  change_password: "CAMBIAR CONTRASEÑA",
  invalid_password: "Contraseña inválida",
  password_mismatch: "Las dos contraseñas no coinciden.",
  unable_to_set_password: "No pudimos guardar tu contraseña. Inténtalo de nuevo.",
  password_updated: "¡Contraseña actualizada!",
  you_can_now_login_to: "Ya puedes iniciar sesión con tu contraseña nueva.",
  password_may_be_changed:
    "Es posible que tu contraseña ya se haya cambiado. Intenta iniciar sesión con la nueva.",

  // Choosing a photo
  select_a_photo: "ELIGE UNA FOTO DE PERFIL",
  photo_instructions: "Elige una foto clara de tu cara, sin lentes de sol ni gorra.",
  photo_library: "Galería de fotos",
  take_photo: "Tomar foto",
  photo_access: "Acceso a tus fotos",
  photos_permission: "Activa el acceso a tus fotos para elegir una foto de perfil de tu galería",
  camera_permission:
    "Para usar esta función necesitamos permiso para usar tu cámara. ¿Quieres activar el acceso en la configuración de tu teléfono?",
  upload_avatar_failed: "No se pudo subir tu foto.",

  // Addresses and dates
  address: "Dirección",
  street_address: "DIRECCIÓN",
  address1: "DIRECCIÓN, LÍNEA 1",
  address2: "DIRECCIÓN, LÍNEA 2",
  apt_number: "Apartamento/Unidad # (opcional)",
  city: "CIUDAD",
  state: "ESTADO",
  zip: "CÓDIGO POSTAL",
  location: "UBICACIÓN",
  city_state: "Ciudad, Estado",
  invalid_location: "Ubicación inválida",
  location_description:
    "Te mostraremos contenido y oportunidades que te interesan según tu ubicación. Siempre puedes cambiarla después.",
  select_a_date: "Elige una fecha",
  month: "Mes",
  previous_month: "Mes anterior",
  next_month: "Mes siguiente",
  year: "Año",
  hour: "Hora",
  minute: "Minuto",
  jan: "Enero",
  feb: "Febrero",
  march: "Marzo",
  april: "Abril",
  may: "Mayo",
  june: "Junio",
  july: "Julio",
  aug: "Agosto",
  sep: "Septiembre",
  oct: "Octubre",
  nov: "Noviembre",
  dec: "Diciembre",

  // Payment methods
  payment_methods: "MÉTODOS DE PAGO",
  add_payment_method: "AGREGAR MÉTODO DE PAGO",
  debit_card: "Tarjeta de débito",
  direct_deposit: "Depósito\ndirecto",
  check_by_mail: "Cheque por\ncorreo",
  ach_bank_transfer: "Transferencia bancaria ACH",
  credit_card: "Tarjeta de crédito",
  check: "Cheque",
  by_mail: "Por correo",
  name_on_card: "NOMBRE EN LA TARJETA",
  card_number: "NÚMERO DE TARJETA",
  exp_date: "VENCIMIENTO",
  invalid_card_number: "¡Número de tarjeta inválido!",
  routing_number: "NÚMERO DE RUTA",
  account_number: "NÚMERO DE CUENTA",
  bank_account_connected: "Cuenta bancaria conectada",
  bank_account_connected_instructions:
    "Enviamos dos depósitos pequeños a tu cuenta. Cuando aparezcan en tu estado de cuenta, regresa y confirma las cantidades.",
  verify_bank_account_toast: "Verifica tu cuenta bancaria",
  verify: "VERIFICAR",
  bank_account_verified: "Cuenta bancaria verificada",

  // The time until a gig, and being late for it
  gig_has_started: "La chamba ha empezado",
  gig_starts_in: "La chamba empieza en",
  interview_has_started: "La entrevista ha empezado",
  interview_starts_in: "La entrevista empieza en",
  late_by: "Retraso de",
  day: "DÍA",
  days: "DÍAS",
  // Looks the unit up in a small object made on each call, then adds "s" unless the count is
  // exactly 1. So 1 with "hour" gives "1 hora", 2 with "day" gives "2 días", and 0 with "minute"
  // gives "0 minutos". A bare "s" is enough because all three Spanish words end in a vowel; a unit
  // such as "mes" would need "es" and could not just be added to the object. The union type of the
  // parameter matches the object's keys, and a unit outside it would print "undefined" in the
  // text.
  so_long: (count: number, unit: "minute" | "hour" | "day") =>
    `${count} ${{ minute: "minuto", hour: "hora", day: "día" }[unit]}${count === 1 ? "" : "s"}`,
  // The word is fixed and keeps its capital letter, so 3 gives "3 Días". That sets it apart from
  // so_long, which writes "3 días" in lower case and can also count hours and minutes, and from
  // the days entry, which is the bare word in capitals with no number. Choose between them by how
  // the text must look where it stands, since swapping one for another changes the letters on the
  // screen.
  count_days: (count: number) => `${count} Días`,

  // Pay
  earn: "GANA",
  earnings: "Ganancias",
  gross_earnings: "Ganancias brutas",
  estimated_earnings: "Ganancias estimadas",
  estimated_gross_earnings: "Ganancias brutas estimadas",
  estimated_fee: "Cargo estimado",
  applied_promo_code: "Código promocional aplicado",
  date: "Fecha",
  time: "Hora",
  rate: "Pago",
  year_short: "año",
  years_short: "años",
  month_short: "mes",
  months_short: "meses",
  hour_short: "HORA",
  hours_short: "HORAS",
  overtime: "EXTRA",
  doubletime: "DOBLES",
  doublehours: "HORAS DOBLES",

  // Breaks, as in "Dos descansos de 10 minutos con pago"
  one: "un",
  two: "dos",
  three: "tres",
  four: "cuatro",
  five: "cinco",
  six: "seis",
  seven: "siete",
  eight: "ocho",
  nine: "nueve",
  ten: "diez",
  rest_break: "descanso",
  rest_breaks: "descansos",
  meal_break: "descanso para comer",
  meal_breaks: "descansos para comer",
  of: "de",
  mins: "minutos",
  paid: "con pago",
  unpaid: "sin pago",

  // Start and end codes, and the record of when a gig started and ended
  check_in_out_records: "Registros de entrada y salida",
  started_gig: "Inicio de la chamba: ",
  start_code_entered: "Código de entrada ingresado: ",
  ended_gig: "Fin de la chamba: ",
  end_code_entered: "Código de salida ingresado: ",
  shift_not_ended: "Aún no termina",
  code_not_entered: "No ingresado",
  code_required: "SE REQUIERE UN CÓDIGO",

  // The on-site contact
  talk_with_onsite_contact: "Habla con tu contacto en el sitio",
  contact: "Contacta a",
  call: "Llamar",
  text: "Mensaje",
  device_not_support: "Tu teléfono no puede enviar mensajes de texto",

  // Shifts that belong together
  this_shift_lasts_for_multiple_days: "Esta chamba dura varios días",
  shift_availability_warning: "Asegúrate de estar disponible todos estos días.",

  // Reviews
  write_a_review: "Escribir una reseña",

  // What to wear
  black_boh: "Cocina en Negro",
  black_boh_des:
    "Filipina negra o camiseta negra lisa, pantalón negro y zapatos negros antirresbalantes.",
  white_boh: "Cocina en Blanco",
  white_boh_des:
    "Filipina blanca o camiseta blanca lisa, pantalón negro y zapatos negros antirresbalantes.",
  black_bistro: "Bistró en Negro",
  black_bistro_des: "Camisa negra de botones, pantalón negro y zapatos negros antirresbalantes.",
  white_bistro: "Bistró en Blanco",
  white_bistro_des: "Camisa blanca de botones, pantalón negro y zapatos negros antirresbalantes.",
  formal_des: "Camisa de vestir blanca, traje negro, corbata negra y zapatos de vestir negros.",
  black_bistro_formal: "Bistró Formal en Negro",
  black_bistro_formal_des:
    "Camisa de vestir negra, pantalón de vestir negro, corbata negra y zapatos de vestir negros.",
  casual_des: "Camiseta limpia, jeans sin agujeros y zapatos cerrados antirresbalantes.",
  custom: "Personalizado",

  // What a Pro of each role does
  prep_cook_exp:
    "Ayuda a preparar alimentos en cantidad para el servicio de tu restaurante o para tu evento.",
  line_cook_exp:
    "Puede preparar, mantener y trabajar una estación de nivel inicial en un restaurante.",
  dishwasher_exp: "Lava platos, cubiertos, ollas, sartenes y equipo de preparación. ",
  dish_cleaning_exp:
    "Un puesto mixto. Este Pro lava los platos, limpia la cocina y saca la basura.",
  dish_prep_exp: "Un puesto mixto en el que este Pro lava los platos y también prepara alimentos.",
  pastry_cook_exp: "Ayuda a hornear y a preparar postres.",
  oyster_shucker_exp: "Justo lo que dice su nombre: llega listo para abrir ostras con rapidez. ",
  event_cook_exp:
    "Cocineros de preparación o de línea con experiencia que ayudan a montar la comida de tu evento.",
  event_server_exp:
    "Monta y desmonta el evento, pasa aperitivos, sirve bebidas y atiende a los invitados.",
  busser_exp: "Apoya a los camareros: recoge y monta las mesas y rellena los vasos de agua.",
  barback_exp:
    "Rellena el hielo, surte el bar y las guarniciones, cambia los barriles y lava los vasos. No trabaja en la caja.",
  foh_support_exp:
    "Recoge mesas, lleva la comida, atiende el guardarropa, sirve agua, monta mesas, surte, atiende a los clientes y se encarga de los manteles.",
  bartender_exp:
    "Toma órdenes y sirve cerveza, vino y bebidas con o sin alcohol. Prepara cócteles según su experiencia.",
  barista_exp:
    "Prepara café y espresso, ayuda a surtir, lleva la comida y puede ayudar con preparaciones sencillas. ",
  cleaner_exp: "Limpia paredes, pisos, equipo, campanas y baños, y saca la basura.",
  cashier_exp: "Ayuda a tomar órdenes, surtir y limpiar. También conoce los sistemas POS.",

  // Offering a job
  recurrence: "FRECUENCIA",
  repeats: "Se repite",
  all_of_the_above: "Todas las anteriores",
  employment_type: "TIPO DE EMPLEO",
  part_time_text: "Medio tiempo",
  full_time_text: "Tiempo completo",
  wage_range: "RANGO DE PAGO",
  wage_range_subtext: "El pago más bajo y el más alto para este empleo",
  approximate_tips: "PROPINAS APROXIMADAS",
  approximate_tips_subtext: "Más o menos cuánto gana tu equipo en propinas por turno",
  job_description: "DESCRIPCIÓN DEL EMPLEO",
  position_location: "UBICACIÓN DEL EMPLEO",
  position_location_description: "Donde trabajará la nueva persona de tu equipo",
  required_shifts: "TURNOS REQUERIDOS",
  required_shifts_description: "Los turnos que la nueva persona de tu equipo debe poder trabajar",
  interview: "Entrevista",
  interview_location: "UBICACIÓN DE LA ENTREVISTA",
  interview_location_description: "Donde conocerás a los candidatos",
  interview_contact: "CONTACTO PARA LA ENTREVISTA",

  // Work experience
  work_experience: "EXPERIENCIA LABORAL",
  add_new_experience: "AGREGAR NUEVA EXPERIENCIA",
  add_experience: "Agregar experiencia",
  edit_experience: "Editar experiencia",
  add_more_experience: "+ AGREGAR MÁS EXPERIENCIA",
  add_role_location: "+ AGREGAR OTRO PUESTO EN ESTA UBICACIÓN",
  add_description: "DESCRIPCIÓN DEL EMPLEO",
  delete_role: "ELIMINAR PUESTO",
  currently_works_here: "Trabaja aquí actualmente",
  present: "Presente",

  // Connections
  connections: "CONEXIONES",
  connection: "CONEXIÓN",
  my_connections: "MIS CONEXIONES",
  // The first name is placed after the heading as it comes, without being put in capitals, so
  // "Ana" gives "CONTACTOS DE Ana". A caller that wants the whole heading in capitals must convert
  // the name or the result. An empty name would leave the heading ending in "DE" and a space, so a
  // name should be known before this is called. For the member's own list there is my_connections,
  // which needs no name.
  user_connections: (firstName: string) => `CONTACTOS DE ${firstName}`,
  mutual: "EN COMÚN",
  other_connections: "OTRAS CONEXIONES",
  shared_connection: "conexión en común",
  shared_connections: "conexiones en común",
  get_connected: "Conéctate",
  no_connections: "No hay conexiones",
  connections_empty_state: "Aquí aparecerán las personas con las que te conectes en Kelvo.",
  connect: "CONECTAR",
  connect_action: "CONECTAR",
  ignore: "IGNORAR",
  sent: "INVITACIÓN ENVIADA",
  connections_connected_status: "Conectados",
  connections_remove_this_connection: "¿Eliminar esta conexión?",
  remove_connections:
    "Si eliminas una conexión de tu red, ya no podrás enviarle mensajes a esa persona.",
  // The member's name stands between these two
  remove_connections_confirm: "¿Seguro que quieres eliminar a",
  remove_connections_confirm_2: "de tus conexiones?",
  message_education_no_invite_header: "Conéctate para enviar mensajes",
  message_education_no_invite_body:
    "Solo puedes enviar mensajes directos a quienes hayan aceptado tu invitación para conectar.",
  message_education_outbound_invite_header: "Ya casi",
  message_education_outbound_invite_body:
    "Enviamos tu invitación para conectar. Cuando la otra persona la acepte, podrás enviarle mensajes directos en Kelvo.",
  message_education_inbound_invite_header: "Envía mensajes a tus conexiones",
  message_education_inbound_invite_body:
    "Cuando estén conectados, podrás enviarle mensajes directos en Kelvo.",

  // Invitations and suggestions
  invitation: "INVITACIÓN",
  invitations: "INVITACIONES",
  pending_invites: "INVITACIONES PENDIENTES",
  invites: "INVITACIONES",
  // Builds the heading of an empty list from the title of that list, so "INVITACIONES" gives "SIN
  // INVITACIONES". The title is not looked up or translated here: it has to be the Spanish text
  // already, and not a key of this table. It should also be in capitals like the fixed part, as
  // its case is left alone. Spanish needs no article after "SIN", which is why one template works
  // for titles of either gender.
  no_people: (title: string) => `SIN ${title}`,
  no_invites: "No hay invitaciones",
  we_ll_notify_you: "Te avisaremos cuando alguien te invite a conectar.",
  suggested: "SUGERENCIAS",
  suggested_connection: "CONEXIÓN SUGERIDA",
  suggested_connections: "CONEXIONES SUGERIDAS",
  no_suggestions: "No hay conexiones sugeridas",
  no_suggestions_subtitle:
    "Vuelve más tarde. Si sincronizaste tus contactos, te avisaremos cuando alguno se una a Kelvo.",
  invited_you_to_kelvo: "Te invitó a Kelvo",
  also_worked_at: "También trabajó en",
  from_your: "De los",
  phone_contacts: "contactos de tu teléfono",
  // The count is how many further entries would appear, not the size of the whole list. With 12
  // entries of which 5 are on the screen, the caller does the subtraction and passes 7 to get "VER
  // 7 MÁS". "MÁS" has no plural form, so the same text fits 1 and 7 and no ending has to be
  // chosen.
  show_n_more: (count: number) => `VER ${count} MÁS`,
  show_all_n: (count: number) => `VER TODOS ${count}`,

  // Searching for people
  search_the_kelvo_network: "Busca en la red de Kelvo",
  find_and_connect_with_friends:
    "Encuentra a amigos y colegas y conéctate con ellos. Una vez conectados, pueden enviarse mensajes.",
  search_name_or_business: "BUSCA UN NOMBRE O NEGOCIO",
  first_and_last_name: "NOMBRE Y APELLIDO",
  business: "NEGOCIO",
  result: "RESULTADO",
  results: "RESULTADOS",
  no_results_found: "No hay resultados",
  check_your_spelling: "Revisa la ortografía e inténtalo de nuevo, o busca a otra persona.",

  // Finding people by the phone's contacts
  tap_to_sync_contacts: "Toca para sincronizar tus contactos",
  syncing_contacts: "Sincronizando contactos",
  find_kelvo_connections: "Encuentra conexiones en Kelvo que ya conoces",
  would_you_like_us_to_find_contacts: "¿Quieres que busquemos contactos para conectarte?",
  // These three are one sentence
  by: "Al",
  syncing_your_phone_contacts: "sincronizar los contactos de tu teléfono",
  you_can_find_people:
    "puedes encontrar a gente que ya conoces en Kelvo. Subimos tus contactos para sugerirte nuevas conexiones.",
  no_contacts: "NO HAY CONTACTOS",
  please_make_sure_allow: "Asegúrate de que Kelvo tenga permiso para ver tus contactos.",

  // Connections who work at the same place
  gig_connections: "CONEXIONES DE LA CHAMBA",
  previously_worked: "YA TRABAJARON AQUÍ",
  connections_that_have_worked_a_gig: "Conexiones que ya trabajaron una chamba en esta ubicación.",
  no_connections_previously_worked: "Ninguna conexión ha trabajado aquí",
  any_connections_that_have_worked:
    "Aquí aparecerán tus conexiones que ya trabajaron una chamba en esta ubicación. ",
  working_with_you: "TRABAJAN CONTIGO",
  connections_with_overlapping_gigs:
    "Conexiones con chambas en esta misma ubicación y a la misma hora.",
  no_connections_working_with_you: "Ninguna conexión trabaja contigo",
  any_connection_with_overlapping_gigs:
    "Aquí aparecerán tus conexiones con chambas en esta misma ubicación y a la misma hora.",

  // Messages
  send_message: "Enviar mensaje",
  write_a_message: "ESCRIBE UN MENSAJE",
  message_not_sent: "No se pudo enviar tu mensaje. Inténtalo de nuevo.",
  new_message: "Nuevo mensaje",
  all_messages: "Todos los mensajes",
  all_connections: "Todas las conexiones",
  search_connection: "Busca el nombre de una conexión",
  no_ongoing_messages_title: "No tienes mensajes",
  no_ongoing_messages_subtitle_can_initialize:
    "¡Envía un mensaje a una de tus conexiones para cambiar eso!",
  no_ongoing_messages_subtitle_cannot_initialize:
    "Tu contacto en el sitio de cualquier chamba puede empezar una conversación. Aquí puedes leer y responder esos mensajes.",
  no_ongoing_messages_subtitle_default: "Empieza una conversación con tus conexiones",
  // Above a chat, as in "2 chambas por venir"
  gig: "chamba",
  gigs: "chambas",
  shift: "turno",
  shifts: "turnos",
  coming_up: "por venir",
  in_the_past: "en el pasado",
  upcoming_shifts: "PRÓXIMOS TURNOS",
  past_shifts: "TURNOS PASADOS",
  shift_completed: "completado",
  shifts_completed: "completados",

  // Reporting abuse
  report: "REPORTAR",

  // The feed
  all_activity: "Toda la actividad",
  groups: "Grupos",
  whats_on_your_mind: "¿Qué estás pensando",
  choose_a_group: "ELIGE UN GRUPO",
  select_a_group_to_post_to: "Elige un grupo para tu publicación",
  show_more_groups: "Ver más grupos",
  join_groups_cta_header: "Para escribir tu primera publicación, únete a un grupo",
  join_groups_cta_description:
    "Encuentra a tu público: explora las comunidades y únete a un grupo de Kelvo en la pestaña de grupos.",
  go_to_groups: "IR A GRUPOS",
  over_character_limit: "Demasiados caracteres",
  mention_somebody: "Mencionar a alguien",
  remove_picture: "Quitar imagen",
  post: "Publicar",
  posted: "Publicado",
  posted_to: "Publicado en",
  update: "Actualizar",
  edited: "Editado",
  like: "Me gusta",
  likes: "ME GUSTA",
  comment: "Comentar",
  leave_a_thought: "DEJA UN COMENTARIO",
  load_older_comments: "Ver comentarios anteriores",
  post_title: "Publicación",
  post_not_found: "No encontramos esta publicación",
  unauthorized_to_see_post: "No tienes permiso para ver esta publicación",

  // The feed's notifications, as in "A Ana le gustó tu publicación en Bartenders"
  group_notifications: "Notificaciones",
  letter_a_before_name_spanish_only: "A",
  // Gives the noun without the number, although it takes the count: 1 returns "persona más" and 3
  // returns "personas más". The caller must print the number itself in front, or the line loses
  // it. The count is of the people beyond those already named, since "más" means in addition. The
  // entries after this one come in pairs that differ in the verb, with the _singular one for a
  // single person: someone plus others takes "comentaron", while one person alone takes "comentó".
  // A new kind of notification needs both forms.
  other: (count: number) => `persona${count === 1 ? "" : "s"} más`,
  liked_your_post_in: "indicaron que les gusta tu publicación en",
  liked_your_post_in_singular: "le gustó tu publicación en",
  commented_on_your_post_in: "comentaron tu publicación en",
  commented_on_your_post_in_singular: "comentó tu publicación en",
  mentioned_you_in_a_post_in: "te mencionaron en una publicación en",
  mentioned_you_in_a_post_in_singular: "te mencionó en una publicación en",
  mentioned_you_in_a_comment_in: "te mencionaron en un comentario en",
  mentioned_you_in_a_comment_in_singular: "te mencionó en un comentario en",

  // Groups
  explore_groups: "Explora grupos",
  explore_groups_description:
    "Conéctate con miembros que comparten tus intereses y encuentra tu comunidad.",
  your_groups: "Tus grupos",
  member: "Miembro",
  members: "Miembros",
  join_group_short: "Unirme",
  join_group_long: "Unirme al grupo",
  preview: "VISTA PREVIA",
  leave: "Salir",
  leave_group: "Salir del grupo",
  // The group's name stands inside the question, directly before the closing mark, so "Bartenders"
  // gives a sentence that ends in "del grupo Bartenders?". Pass the name without punctuation of
  // its own. The word "grupo" is already there, and a name that also begins with it would repeat
  // it. The text is a question to be confirmed: stay_in_group and leave_group hold wording for the
  // two answers.
  leave_group_heading: (group: string) =>
    `¿Estás seguro de que quieres salirte del grupo ${group}?`,
  leave_group_subheading:
    "Te perderás la plática, pero siempre puedes volver a unirte si cambias de opinión.",
  stay_in_group: "Quedarme",
  groups_survey_heading: "¿Cómo lo estamos haciendo?",
  groups_survey_paragraph:
    "Siempre trabajamos para mejorar tu experiencia con Kelvo. Cuéntanos qué funciona y qué podemos hacer mejor",
  give_feedback_cta: "Dar mi opinión",
  feedback_survey_title: "Tu opinión",
  closed_group: "Grupo cerrado",
  what_are_closed_groups: "¿Qué son los grupos cerrados?",
  closed_group_description:
    "En los grupos cerrados, el contenido y las conversaciones son solo para miembros invitados o aprobados que cumplen los requisitos.",
  role_closed_group_description_boh:
    "Para entrar a este grupo debes haber trabajado en un puesto de cocina (back of house). ",
  role_closed_group_description_foh:
    "Para entrar a este grupo debes haber trabajado en un puesto de servicio (front of house). ",
  // These three are one sentence
  closed_group_not_qualified_part_1: "Si este es tu caso, puedes ",
  update_your_work_history: "actualizar tu historial laboral",
  closed_group_not_qualified_part_2: " para que muestre esta experiencia.",

  // Inviting friends
  invite_friends: "INVITAR AMIGOS",
  bring_your_community_together: "Reúne a tu comunidad con Kelvo",
  bring_your_hospitaliy_community_together: "Reúne a tu comunidad de la hospitalidad con Kelvo",
  your_invite_link: "Tu enlace de invitación",
  your_invite_code: "Tu código de invitación",
  corvane_invitation_description:
    "Quiero conectar contigo en Kelvo. Es la red más grande para restaurantes y servicios de comida. Si nos conectamos, podemos encontrar los mejores empleos o contratar rápido a nuevos miembros del equipo mientras la industria se recupera.",
  your_invitation_has_been_sent: "Tu invitación fue enviada.",
  invite_friends_and_family: "Invita a tus amigos y familiares",
  invited_friends: "AMIGOS INVITADOS",
  invite_code: "CÓDIGO DE INVITACIÓN",
  mail: "Correo electrónico",
  could_not_send_mail: "No pudimos enviar tu correo electrónico. Inténtalo de nuevo.",
  facebook_app_not_installed: "La app de Facebook no está instalada en tu teléfono.",
  please_go_to_phone_settings_facebook:
    "Para compartir esto, ve a la configuración de tu teléfono e inicia sesión en Facebook.",
  please_go_to_phone_settings_twitter:
    "Para compartir esto, ve a la configuración de tu teléfono e inicia sesión en Twitter.",

  // Inviting Pros
  invite_pros: "INVITAR PROS",
  invite_pros_title: "Invita a los Pros con los que te encantaría trabajar",
  pro_app_invite_pros_subtitle:
    "Recibirás un bono por referencia cuando tu referencia complete dos chambas.",
  // All three arguments are strings, so mixing up their order would still compile and would only
  // show in the message. The inviter is used twice, once as the person who invites and once as the
  // owner of the code. With "Ana" and "AB12" the second sentence begins "Regístrate con el código
  // de Ana, AB12" and goes on to the link. The link comes last with no full stop after it, so that
  // no punctuation can be taken for part of the address. Keep it at the end if the wording
  // changes.
  pro_referral_invitation_description: (inviter: string, code: string, link: string) =>
    `${inviter} te invitó a ser Pro en Kelvo y a trabajar en restaurantes cuando te convenga. Regístrate con el código de ${inviter}, ${code}: ${link}`,

  // Inviting restaurants
  invite_customers: "INVITAR RESTAURANTES",
  invite_a_friend_to_become_a_customer: "Invita a un amigo que tenga un restaurante",
  // In the template the first dollar sign is plain text and the second opens the placeholder, so a
  // reward of 50 prints "$50". Both are needed: with one removed, the amount would appear without
  // its currency sign. The number is printed as JavaScript writes it, with no thousands separator
  // or fixed decimals, so 1000 gives "$1000" and 12.5 gives "$12.5". Whole amounts in dollars
  // therefore read best, and an amount held in cents would have to be converted first.
  pro_app_invite_customers_title: (reward: number) => `$${reward} por cada invitación Restaurante`,
  // The first amount belongs to the person who was invited and the second to the one who invited
  // them. Both are numbers, so swapping them compiles and promises each side the wrong sum. With
  // 50, 100 and the Amazon type, the text offers the invited restaurant a $50 gift card and the
  // reader $100. With another type, or none, the $50 becomes Kelvo credit and the $100 stays the
  // same. A new kind of reward would silently get the credit wording until it has a branch of its
  // own.
  pro_app_invite_customers_subtitle: (
    referralReward: number,
    referrerReward: number,
    rewardType?: string,
  ) =>
    rewardType === P2C_AMAZON_REWARD
      ? `Cuando tu referencia complete una chamba, recibirá una tarjeta de regalo de Amazon de $${referralReward} y tú recibirás $${referrerReward}.`
      : `Tu referencia recibirá un crédito de Kelvo de $${referralReward} y tú recibirás $${referrerReward} cuando tu referencia complete la chamba.`,
  // Takes the same arguments in the same order as pro_app_invite_customers_subtitle, so a caller
  // can pick one of the two and pass the same values. The branches differ in what they reveal. For
  // the Amazon reward both amounts are named, but otherwise the text speaks only of what the
  // reader gets: 50 and 100 without a type give a sentence with $100, and the 50 is not used. The
  // first argument must still be passed, because the second is found by its position.
  pro_app_invite_customers_subtitle_ios: (
    referralReward: number,
    referrerReward: number,
    rewardType?: string,
  ) =>
    rewardType === P2C_AMAZON_REWARD
      ? `Cuando su referencia complete una chamba, recibirá una tarjeta de regalo de Amazon de $${referralReward} y usted recibirá $${referrerReward}.`
      : `Recibirás $${referrerReward} cuando tu referencia complete la chamba.`,
  // Restaurants get this one in English
  pro_app_customer_referral_invitation_description: (
    inviter: string,
    rewardType: string | undefined,
    reward: number,
    code: string,
    link: string,
  ) => {
    // Worked out once because the sentence below depends on it in two places, the condition for
    // the reward and the reward itself. Testing it once keeps the two in step, so a gift card
    // can't be offered without its condition. Here the reward type is a required argument that may
    // be undefined, because it stands before other required ones; a caller without a type must
    // pass undefined in its place.
    const isAmazon = rewardType === P2C_AMAZON_REWARD;
    // With "Ana", 50, "AB12" and the Amazon type, the middle reads "the code AB12 and completing
    // your first shift, you'll receive a $50 Amazon gift card". With any other type the condition
    // falls away and the reward becomes "free shift (up to $50 value)". The optional condition
    // brings its own leading space, so leaving it out doesn't put a gap before the comma. The
    // article "a" stands outside the choice and has to suit both rewards. The single amount is
    // what the invited restaurant receives; the inviter's share isn't mentioned.
    return `${inviter} invited you to find Pros for your restaurant on Kelvo. After signing up with the code ${code}${isAmazon ? " and completing your first shift" : ""}, you'll receive a ${isAmazon ? `$${reward} Amazon gift card` : `free shift (up to $${reward} value)`}: ${link}`;
  },

  // The terms of the referral program
  terms_and_conditions: "Términos y Condiciones",
  general_referral_terms:
    "Los bonos por referencia están sujetos a aprobación. Kelvo se reserva el derecho de modificar, negar o cancelar los bonos por referencia. El bono que se pagará es el que indican los términos y condiciones de quien invita en el momento en que se registra la referencia.",
  referring_restaurants: "Recomendar restaurantes",
  restaurants_terms_1: "Solo cuentan como referencias los restaurantes que son nuevos en Kelvo.",
  // States at length the same offer that the subtitles above make in short, with the same three
  // arguments in the same order. A screen that shows a subtitle and these terms together should
  // give both the same values, or they will promise different sums. Like the subtitles it treats a
  // missing reward type as Kelvo credit. The amounts come from the caller, unlike in
  // pro_app_pro_referral_terms, where the sum is written into the text and has to be edited by
  // hand when the reward changes.
  pro_app_restaurant_referral_terms: (
    referralReward: number,
    referrerReward: number,
    rewardType?: string,
  ) => {
    // Controls three of the pieces below: the condition of a completed gig, the name of the reward
    // and the sentence on how the card is sent. They belong together, since the delivery by email
    // makes sense only for a card. A change to one of them should be checked against the other
    // two.
    const isAmazon = rewardType === P2C_AMAZON_REWARD;
    // The pieces are joined with nothing between them, so each one carries the spaces and commas
    // it needs at its edges. For the Amazon reward the start becomes "código de referencia y
    // completa una chamba, tu referencia recibirá una tarjeta de Amazon de $50" when the first
    // amount is 50. For credit, the second piece is an empty string and the comma follows
    // "referencia" directly. The unused pieces must stay empty strings, not spaces. The closing
    // sentence about the Monday of payment is outside the choices and appears for both rewards.
    return [
      "Después de que un nuevo restaurante de Kelvo se registra con tu código de referencia",
      isAmazon ? " y completa una chamba" : "",
      ", tu referencia recibirá ",
      isAmazon ? "una tarjeta de Amazon" : "un crédito de Kelvo",
      ` de $${referralReward} y tu recibirás $${referrerReward}. `,
      isAmazon
        ? "La tarjeta de Amazon se enviará por correo electrónico dentro de los 7 días despues de la finalización de ese chamba."
        : "",
      " Los recibirás el lunes que procederá la finalización del primer turno del restaurante.",
    ].join("");
  },
  referring_pros: "Recomendar Pros",
  pro_app_pro_referral_terms:
    "Cuando el nuevo Pro de Kelvo que se registró con tu código de referencia complete dos chambas sin una evaluación negativa, recibirás $100. El pago se procesará el lunes después de que complete esas dos chambas.",

  // Referral codes, and what people post with theirs
  referrals: "REFERIDOS",
  refer_a_friend: "RECOMIENDA A UN AMIGO",
  refer_a_restaurant: "RECOMIENDA A UN RESTAURANTE",
  your_referral_code: "TU CÓDIGO DE REFERENCIA",
  referral_code_warning: "No conocemos este código de referencia. Revísalo e inténtalo de nuevo.",
  i_am_working_on_kelvo:
    "Trabajo con Kelvo: chambas en restaurantes cuando me conviene. Regístrate con mi código",
  i_have_been_making_extra: "Gano dinero extra con Kelvo. Regístrate con mi código",
  work_in_restaurant: "Trabaja en restaurantes cuando te convenga",
  i_have_been_working_on_kelvo:
    "Trabajo con Kelvo, y es una gran manera de encontrar Pros para un restaurante. Regístrate con mi código",
  check_out_this_service: "Conoce Kelvo para tu restaurante",
  fill_your_shifts_with: "Cubre tus turnos con Pros de Kelvo",

  // Skills on a profile
  skills: "Habilidades",
  your_skills: "Tus habilidades",
  add_skill: "Agregar habilidad",
  add_skills_to_build_reputation_and_network:
    "Comparte tus habilidades en tu perfil para construir tu reputación en la red",
  add_some_skills: "Agrega algunas habilidades",
  add_your_first_skill: "Agrega tu primera habilidad",
  separate_each_skill_with_comma: "Separa cada habilidad con una coma",
  add_skills_placeholder: "P. EJ. PARRILLA, PREPARACIÓN,",
  // A function, unlike the neighbouring entries, so it has to be called even when no argument is
  // given; showing it uncalled would not give a text. Spanish has two forms where English uses
  // "add" for both: the infinitive "AGREGAR", which this table also uses in button labels such as
  // add_profile_pic_cta, and the command "AGREGA", which speaks to the reader. Passing true gives
  // the first, while false or nothing gives the second.
  add: (infinitive?: boolean) => (infinitive ? "AGREGAR" : "AGREGA"),
  as_new_skills: "como nueva(s) habilidad(es)",
  show_all_skills: "Ver todas las habilidades",

  // The skills by their codes
  KNIFE: "Manejo del Cuchillo",
  SAUTE: "Salteado",
  GRILL: "Parrilla",
  PRESENTATION: "Presentación",
  ORGANIZED: "Organización",
  POS_PROFICIENCY: "Dominio de Sistemas POS",
  ACCURACY: "Exactitud",
  WINE_KNOWLEDGE: "Conocimiento de Vinos",
  COCKTAIL_KNOWLEDGE: "Conocimiento de Cócteles",
  LATTE_ART: "Arte Latte",
  COFFEE_KNOWLEDGE: "Conocimiento de Café",
  CUSTOMER_SERVICE: "Servicio al Cliente",
  SCULLERY: "Lavado de Ollas",
  POLISHING: "Pulido de Copas y Cubiertos",
  FOOD_SAFETY: "Seguridad de los Alimentos",
  VIENNOISERIE: "Viennoiserie (masas hojaldradas)",
  PLATING: "Emplatado",
  ADVANCED_KNIFE_SKILLS: "Manejo Avanzado del Cuchillo",
  EXPEDITING: "Despacho de Platos",
  GARDE_MANGER: "Cocina Fría",
  RECIPE_EXECUTION: "Ejecución de Recetas",
  HIGH_VOLUME: "Alto Volumen",
  PASTA_COOKING: "Cocción de Pasta",
  MEAT_COOKING: "Cocción de Carne",
  FISH_COOKING: "Cocción de Pescado",
  MEAT_BUTCHERY: "Corte de Carne",
  PIZZA_MAKING: "Elaboración de Pizza",
  FAMILY_MEAL: "Comida del Personal",
  ROTISSERIE: "Rostizado",
  PORTION_CONTROL: "Control de Porciones",
  BREAD_MAKING: "Elaboración de Pan",
  FISH_BUTCHERY: "Corte de Pescado",
  FRENCH_TOP: "Plancha Francesa",
  WOODFIRE: "Cocina con Leña",
  FLAT_TOP: "Plancha",
  FRYING: "Fritura",
  CHEESE_COURSING: "Servicio de Quesos",
  EQUIPMENT_MAINTENANCE: "Mantenimiento de Equipo",
  SAUCES: "Salsas",
  PASTA_MAKING: "Elaboración de Pasta",
  SMOKING: "Ahumado",
  DRESSINGS: "Aderezos",
  CHARCUTERIE: "Charcutería",
  FINE_DINING: "Alta Cocina",
  OYSTER_SHUCKING: "Abrir Ostras",
  INVENTORY: "Inventario",
  HEALTH_AND_SANITATION: "Salud e Higiene",
  RECEIVING: "Recepción y Control de Calidad de Pedidos",
  SANITATION_AND_PH_CONTROL: "Higiene y Control de pH",
  THREE_COMPARTMENT_SINK: "Fregadero de 3 Compartimentos",
  MACHINE_WASH: "Lavado a Máquina",
  DELICATE_GLASSWARE_AND_COOKWARE: "Cristalería y Utensilios Delicados",
  MACHINE_MAINTENANCE: "Mantenimiento de Máquinas",
  BEER: "Cerveza",
  WELL_DRINKS: "Tragos de la Casa",
  CRAFT_COCKTAILS: "Cócteles Artesanales",
  CUSTOMER_INTERACTIONS: "Trato con Clientes",
  STANDARD_COCKTAILS: "Cócteles Clásicos",
  POURING_WINE: "Servir Vino",
  SPEED: "Rapidez",
  STRONG: "Fuerza",
  GLASSWARE_KNOWLEDGE: "Conocimiento de Cristalería",
  SAFE_FOOD_HANDLING: "Manejo Seguro de Alimentos",
  BAR_SETUP: "Montaje del Bar",
  BAR_BREAKDOWN: "Cierre del Bar",
  KEG_ROTATION: "Rotación de Barriles",
  CASH_HANDLING: "Manejo de Efectivo",
  SEMI_AUTO_ESPRESSO: "Máquina de Espresso Semiautomática",
  COFFEE_GRINDING: "Molido de Café",
  RIGHT_STEPS_OF_SERVICE: "Pasos Correctos del Servicio",
  TABLE_SETTING: "Montaje de Mesas",
  CLEARING_TABLES: "Recoger Mesas",
  SIDE_WORK: "Tareas de Apoyo",
  COAT_CHECK: "Guardarropa",
  TABLE_MANAGEMENT_SOFTWARE: "Software de Gestión de Mesas",
  SETTING_UP_AND_TAKING_DOWN: "Montaje/ Desmontaje",
  LINENS: "Mantelería",
  CARRYING_DRINKS: "Llevar Bebidas",
  CARRYING_3_PLATES: "Llevar 3 Platos",
  WINE_KEY: "Sacacorchos",
  READING_EVENT_ORDERS: "Leer Órdenes de Eventos",
  MARKING_TABLES: "Marcar Mesas",
  TAKING_ORDERS: "Tomar Órdenes",
  ALLERGY_KNOWLEDGE: "Conocimiento de Alergias",
  CARRYING_50LBS_OR_LESS: "Cargar 50 Libras o Menos",
  FOLLOWING_STEPS_OF_SERVICE: "Seguir los Pasos del Servicio",
  FRENCH_STYLE_OF_SERVICE: "Servicio a la Francesa",
  TABLESIDE_SERVICE: "Servicio Junto a la Mesa",
  STOCKING: "Reabastecimiento",
  BREAD: "Pan",
  CAKES: "Pasteles",
  COOKIES: "Galletas",
  LAMINATION_SKILLS: "Masas Laminadas",
  CHOCOLATE: "Chocolate",
  CANAPE_SERVING: "Servicio de Canapés y Entremeses",

  // The same as in English
  doublehour: english.doublehour,
  error: english.error,
  sms: english.sms,
  finding_pros: english.finding_pros,
  finding_favorites: english.finding_favorites,
  finding_past_pros: english.finding_past_pros,
  matched_with_pro: english.matched_with_pro,
  matched_with_returning: english.matched_with_returning,
  matched_with_favorite: english.matched_with_favorite,
  pro_unaccepted_shift_status: english.pro_unaccepted_shift_status,
  no_such_conversation: "Esta conversación no existe.",
  message_abuse_report_title: english.message_abuse_report_title,
  message_abuse_report_subtitle: english.message_abuse_report_subtitle,
  message_abuse_report_title_custom_input: english.message_abuse_report_title_custom_input,
  message_abuse_report_title_custom_input_placeholder:
    english.message_abuse_report_title_custom_input_placeholder,
  submit_report: english.submit_report,
  no: english.no,
  code_required_description_book: english.code_required_description_book,
  formal: english.formal,
  casual: english.casual,
  require_shift_start_end_codes: english.require_shift_start_end_codes,
  require_shift_start_end_codes_description: english.require_shift_start_end_codes_description,
  copied: "¡Copiado!",
  share: english.share,
  posted_in: english.posted_in,
  no_shifts_booked_past: english.no_shifts_booked_past,
  no_shifts_booked_future: english.no_shifts_booked_future,
  shift_review_countdown: english.shift_review_countdown,
  MULTI_TASKING: english.MULTI_TASKING,
  BUTCHERY: english.BUTCHERY,
  SUSHI: english.SUSHI,
  ROASTING: english.ROASTING,
  BAKING: english.BAKING,
  DISCIPLINED: english.DISCIPLINED,
  CARVING: english.CARVING,
  PRECISION: english.PRECISION,
  SERVING: english.SERVING,
  SCALING: english.SCALING,
  PIPING: english.PIPING,
  MIGNARDISE: english.MIGNARDISE,
  SANIT: english.SANIT,
  TIKI: english.TIKI,
  ESPRESSO: english.ESPRESSO,
  SEATING: english.SEATING,
  HELP_CARRYING_OUT_FOOD: english.HELP_CARRYING_OUT_FOOD,
} satisfies Translation<typeof english>;
