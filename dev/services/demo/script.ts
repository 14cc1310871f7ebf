/** One sentence in every language that the demo meeting knows. */
export interface Sentence {
  /**
   * Also the text behind every language that the script lacks: `inLanguage` makes "[fr] Good
   * morning, Leo!" of it for a listener who wants "fr". Both actors have English as their second
   * choice, so this text is spoken as well as shown when their first language is one that a
   * listener wants to have translated.
   */
  en: string;
  /**
   * Nora's first choice. She speaks this text unless somebody's translations include German, in
   * which case she takes the English one. A regional code counts as well, since only the part
   * before the hyphen is compared: "de-AT" finds this text too.
   */
  de: string;
  /**
   * Leo's first choice, as German is Nora's. For a listener who wants Spanish he speaks English,
   * and this text is then the translation that is shown and read aloud.
   */
  es: string;
}
/**
 * Follows the fields of `Sentence`, so a further field becomes a language that the actors in
 * `ACTORS` may speak. The tuple in `says` doesn't follow by itself and has to be extended along
 * with it. `inLanguage` casts any language code to this type, which is why it still needs its
 * fallback for codes that aren't here.
 */
export type ScriptLanguage = keyof Sentence;

/**
 * What one person says before the other may answer. `converse` waits after a turn until the
 * interpreters are through and then 600 ms more, so cutting a turn in two adds such a wait between
 * the halves, while sentences within a turn follow without it.
 */
export interface Turn {
  /**
   * These names are the keys of `ACTORS`, where voice and languages are looked up, and the name
   * under which the conference shows the words. A further name here doesn't compile until `ACTORS`
   * has an entry for it.
   */
  speaker: "Nora Lindt" | "Leo Marín";
  /**
   * Spoken in this order. The language is chosen anew for each sentence, so a listener's change of
   * language can alter what is spoken from the next sentence on. The words of a sentence are
   * separated by single spaces, because `firstWords` splits there to show a growing part of it:
   * the first two words of "How was your weekend?" are "How was".
   */
  sentences: Sentence[];
}

/**
 * Takes the speaker first and returns a function for the sentences, so that the script below reads
 * like a dialogue. Each tuple is English, German, Spanish; all three are plain strings, so the
 * compiler doesn't notice when two are swapped, and the wrong text would be spoken and shown.
 * `["And you?", "Und du?", "¿Y tú?"]` becomes `{ en: "And you?", de: "Und du?", es: "¿Y tú?" }`.
 */
const says =
  (speaker: Turn["speaker"]) =>
  (...sentences: [en: string, de: string, es: string][]): Turn => ({
    speaker,
    sentences: sentences.map(([en, de, es]) => ({ en, de, es })),
  });
/**
 * When listeners together want both German and English, neither of her languages is free, and
 * `takeTurn` falls back to the first, German.
 */
const nora = says("Nora Lindt");
/**
 * With one listener wanting German and another Spanish, he and Nora both speak English, as each
 * one's first language is taken.
 */
const leo = says("Leo Marín");

/** Two colleagues plan an open evening at the observatory. */
export const script: Turn[] = [
  nora(
    ["Good morning, Leo!", "Guten Morgen, Leo!", "¡Buenos días, Leo!"],
    ["How was your weekend?", "Wie war dein Wochenende?", "¿Qué tal el fin de semana?"],
  ),
  leo(
    ["Wonderful, thank you.", "Wunderbar, danke.", "Maravilloso, gracias."],
    [
      "We took the night train to the coast and walked along the cliffs.",
      "Wir sind mit dem Nachtzug an die Küste gefahren und auf den Klippen gewandert.",
      "Fuimos a la costa en el tren nocturno y paseamos por los acantilados.",
    ],
    ["And you?", "Und du?", "¿Y tú?"],
  ),
  nora(
    ["Quiet, for once.", "Ausnahmsweise ruhig.", "Tranquilo, por una vez."],
    [
      "I finished the plan for our open evening at the observatory.",
      "Ich habe den Plan für unseren offenen Abend in der Sternwarte fertig.",
      "He terminado el plan para nuestra noche abierta en el observatorio.",
    ],
  ),
  leo(
    ["Perfect timing!", "Das passt ja genau!", "¡Justo a tiempo!"],
    [
      "The museum asked me about it yesterday.",
      "Das Museum hat mich gestern danach gefragt.",
      "El museo me preguntó por eso ayer.",
    ],
    ["When do we open the doors?", "Wann öffnen wir die Türen?", "¿A qué hora abrimos las puertas?"],
  ),
  nora(
    ["At seven in the evening.", "Um sieben Uhr abends.", "A las siete de la tarde."],
    [
      "The moon rises late that night, so the sky will be beautifully dark.",
      "Der Mond geht in dieser Nacht spät auf, der Himmel wird also schön dunkel sein.",
      "Esa noche la luna sale tarde, así que el cielo estará muy oscuro.",
    ],
  ),
  leo(["And if it rains?", "Und wenn es regnet?", "¿Y si llueve?"]),
  nora(
    [
      "Then we show the stars inside, in the dome.",
      "Dann zeigen wir die Sterne drinnen, in der Kuppel.",
      "Entonces mostramos las estrellas dentro, en la cúpula.",
    ],
    [
      "I tried the new projector on Friday, and it's marvellous.",
      "Ich habe am Freitag den neuen Projektor ausprobiert, er ist großartig.",
      "El viernes probé el proyector nuevo y es magnífico.",
    ],
  ),
  leo(
    [
      "I'd like to see that even without rain!",
      "Das möchte ich auch ohne Regen sehen!",
      "¡Eso me gustaría verlo aunque no llueva!",
    ],
    [
      "I expect about two hundred guests.",
      "Ich rechne mit ungefähr zweihundert Gästen.",
      "Espero a unos doscientos invitados.",
    ],
    [
      "Last year people had to wait outside in the cold.",
      "Letztes Jahr mussten die Leute draußen in der Kälte warten.",
      "El año pasado la gente tuvo que esperar fuera, con frío.",
    ],
  ),
  nora(
    ["We can do better than that.", "Das können wir besser.", "Podemos hacerlo mejor."],
    [
      "What if we let them in in four groups, one every half hour?",
      "Wie wäre es, wenn wir sie in vier Gruppen einlassen, jede halbe Stunde eine?",
      "¿Y si entran en cuatro grupos, uno cada media hora?",
    ],
  ),
  leo(
    ["I like that.", "Das gefällt mir.", "Me gusta."],
    [
      "Each group starts somewhere else: telescope, dome, workshop or café.",
      "Jede Gruppe beginnt woanders: Teleskop, Kuppel, Werkstatt oder Café.",
      "Cada grupo empieza en un sitio distinto: telescopio, cúpula, taller o cafetería.",
    ],
  ),
  nora([
    "Then nobody has to queue, and the café is never empty.",
    "Dann muss niemand anstehen, und das Café ist nie leer.",
    "Así nadie hace cola y la cafetería nunca está vacía.",
  ]),
  leo(
    [
      "Speaking of the café, my neighbour bakes a wonderful almond cake.",
      "Apropos Café: Meine Nachbarin backt einen wunderbaren Mandelkuchen.",
      "Hablando de la cafetería, mi vecina hace una tarta de almendras maravillosa.",
    ],
    ["Shall I ask her?", "Soll ich sie fragen?", "¿Le pregunto?"],
  ),
  nora(
    ["Yes, please do.", "Ja, bitte.", "Sí, por favor."],
    [
      "And we need more tea, last time it was gone by eight.",
      "Und wir brauchen mehr Tee, letztes Mal war er um acht schon aus.",
      "Y necesitamos más té, la última vez se acabó a las ocho.",
    ],
  ),
  leo(
    ["More tea, noted.", "Mehr Tee, ist notiert.", "Más té, apuntado."],
    ["Who explains the telescope?", "Wer erklärt das Teleskop?", "¿Quién explica el telescopio?"],
  ),
  nora(
    ["Professor Amari has said yes.", "Professorin Amari hat zugesagt.", "La profesora Amari ha dicho que sí."],
    [
      "She speaks four languages, and children adore her.",
      "Sie spricht vier Sprachen, und Kinder lieben sie.",
      "Habla cuatro idiomas y los niños la adoran.",
    ],
  ),
  leo(
    ["Then only the workshop is missing.", "Dann fehlt nur noch die Werkstatt.", "Entonces solo falta el taller."],
    [
      "I could build little sundials with the children.",
      "Ich könnte mit den Kindern kleine Sonnenuhren bauen.",
      "Podría construir pequeños relojes de sol con los niños.",
    ],
  ),
  nora(["Sundials, Leo? At night?", "Sonnenuhren, Leo? In der Nacht?", "¿Relojes de sol, Leo? ¿De noche?"]),
  leo(
    ["Ah. You're right.", "Ach. Du hast recht.", "Ah. Tienes razón."],
    [
      "Star maps, then: you turn the disc and see what is above you.",
      "Dann eben Sternkarten: Man dreht die Scheibe und sieht, was gerade über einem steht.",
      "Pues mapas de estrellas: giras el disco y ves lo que tienes encima.",
    ],
  ),
  nora(
    ["What a lovely idea!", "Was für eine schöne Idee!", "¡Qué idea tan bonita!"],
    ["And they can take them home.", "Und sie können sie mit nach Hause nehmen.", "Y se los pueden llevar a casa."],
  ),
  leo(
    [
      "I'll print a first one tonight and send you a photo.",
      "Ich drucke heute Abend eine erste und schicke dir ein Foto.",
      "Esta noche imprimo el primero y te mando una foto.",
    ],
    ["How much money is left?", "Wie viel Geld haben wir noch?", "¿Cuánto dinero nos queda?"],
  ),
  nora(
    ["Three thousand euros.", "Dreitausend Euro.", "Tres mil euros."],
    [
      "The heated tent is the most expensive part.",
      "Das geheizte Zelt ist der teuerste Posten.",
      "La carpa con calefacción es lo más caro.",
    ],
  ),
  leo([
    "Do we need a tent at all, if everyone has a place inside?",
    "Brauchen wir überhaupt ein Zelt, wenn alle drinnen Platz haben?",
    "¿Necesitamos una carpa, si todos caben dentro?",
  ]),
  nora(
    ["Actually, no!", "Eigentlich nicht!", "¡Pues no!"],
    [
      "Then we can buy a second telescope, a small one for the children.",
      "Dann können wir ein zweites Teleskop kaufen, ein kleines für die Kinder.",
      "Entonces podemos comprar otro telescopio, uno pequeño para los niños.",
    ],
  ),
  leo(
    ["Now you have convinced me.", "Jetzt hast du mich überzeugt.", "Me has convencido."],
    [
      "Shall we look at prices on Thursday at ten?",
      "Wollen wir uns am Donnerstag um zehn die Preise ansehen?",
      "¿Miramos precios el jueves a las diez?",
    ],
  ),
  nora(
    ["Thursday is fine.", "Donnerstag passt gut.", "El jueves me va bien."],
    [
      "I'll write down what we decided and send it to everyone.",
      "Ich schreibe auf, was wir beschlossen haben, und schicke es allen.",
      "Apunto lo que hemos decidido y se lo mando a todos.",
    ],
  ),
  leo(
    ["Thank you, Nora.", "Danke, Nora.", "Gracias, Nora."],
    [
      "I'm really looking forward to that evening.",
      "Ich freue mich wirklich auf diesen Abend.",
      "Tengo muchas ganas de que llegue esa noche.",
    ],
  ),
  nora(["So am I. See you on Thursday!", "Ich mich auch. Bis Donnerstag!", "Yo también. ¡Hasta el jueves!"]),
];
