/** From the worst answer to the best, then the one for those who cannot tell. */
type AnswerScale = readonly { score: number; text: string }[];

/** The web site fills the names in braces. */
type Question = { id: string; text: string } & (
  | { type: 'multiple-choice'; multipleChoiceItems: AnswerScale }
  | { type: 'comment' }
);

export const SATISFACTION_SURVEY_MULTIPLE_CHOICE_ITEMS = {
  satisfaction: scale([
    'Meget utilfreds',
    'Utilfreds',
    'Overvejende utilfreds',
    'En smule utilfreds',
    'Neutral',
    'En smule tilfreds',
    'Overvejende tilfreds',
    'Tilfreds',
    'Meget tilfreds',
    'Ekstremt tilfreds',
    'Ved ikke / Ikke relevant',
  ]),
  degree: scale([
    'Slet ikke',
    'I meget lille grad',
    'I nogen grad, men meget lidt',
    'I mindre grad',
    'Neutral',
    'I nogen grad',
    'I høj grad',
    'I større grad',
    'I meget høj grad',
    'I ekstremt høj grad',
    'Ved ikke / Ikke relevant',
  ]),
  probability: scale([
    'Nej, helt sikkert ikke',
    'Meget usandsynligt',
    'Usandsynligt',
    'Mindre usandsynligt',
    'Usikker',
    'Noget sandsynligt',
    'Sandsynligt',
    'Meget sandsynligt',
    'Ja, sandsynligvis',
    'Ja, helt sikkert',
    'Ved ikke / Ikke relevant',
  ]),
};

export const SATISFACTION_SURVEY_BUYER_QUESTIONS: readonly Question[] = [
  question(
    'q1',
    'degree',
    'I hvor høj grad gav salgsmaterialet dig de oplysninger, som du havde brug for til dit køb?',
  ),
  question('q2', 'degree', 'I hvor høj grad havde ejendomsmægleren kendskab til boligen?'),
  question('q3', 'satisfaction', 'Hvor tilfreds var du med fremvisningen eller fremvisningerne af boligen?'),
  question(
    'q4',
    'satisfaction',
    'Hvor tilfreds var du med ejendomsmæglerens information om forløbet omkring købsaftalen?',
  ),
  question('q5', 'satisfaction', 'Hvor tilfreds er du alt i alt med {realtorName}, {realtorAddress}?'),
  question('q6', 'probability', 'Vil du anbefale {realtorName}, {realtorAddress}, til andre?'),
  { id: 'comment', type: 'comment', text: 'Har du andre kommentarer?' },
];

export const SATISFACTION_SURVEY_SELLER_QUESTIONS: readonly Question[] = [
  question(
    'q1',
    'satisfaction',
    'Hvor tilfreds var du med ejendomsmæglerens rådgivning om prisen på boligen?',
  ),
  question(
    'q2',
    'satisfaction',
    'Hvor tilfreds var du med informationen om, hvor lang tid det ville tage at sælge {address}?',
  ),
  question(
    'q3',
    'satisfaction',
    'Hvor tilfreds var du med gennemgangen af de salgsdokumenter, som ejendomsmægleren udarbejdede?',
  ),
  question('q4', 'satisfaction', 'Hvor tilfreds var du med den aftalte markedsføring af boligen?'),
  question('q5', 'satisfaction', 'Hvor tilfreds var du med de løbende opdateringer undervejs i salget?'),
  question(
    'q6',
    'satisfaction',
    'Hvor tilfreds var du med rådgivningen i den afsluttende forhandling om {address}?',
  ),
  question('q7', 'degree', 'I hvor høj grad forklarede ejendomsmægleren dig omkostningerne ved salget?'),
  question('q8', 'degree', 'I hvor høj grad var prisen for ejendomsmæglerens arbejde rimelig?'),
  question(
    'q9',
    'satisfaction',
    'Hvor tilfreds er du alt i alt med {realtorBranchName} {realtorName}, {realtorAddress}?',
  ),
  question(
    'q10',
    'probability',
    'Vil du anbefale {realtorBranchName} {realtorName}, {realtorAddress}, til andre?',
  ),
  { id: 'comment', type: 'comment', text: 'Har du andre kommentarer?' },
];

function scale(texts: string[]): AnswerScale {
  return texts.map((text, place) => ({ score: place + 1, text }));
}

function question(
  id: string,
  answers: keyof typeof SATISFACTION_SURVEY_MULTIPLE_CHOICE_ITEMS,
  text: string,
): Question {
  return {
    id,
    text,
    type: 'multiple-choice',
    multipleChoiceItems: SATISFACTION_SURVEY_MULTIPLE_CHOICE_ITEMS[answers],
  };
}
