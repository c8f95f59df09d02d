import { IllustratedIntroduction } from '../illustrated-introduction/illustrated-introduction';

export function RentalSearchIntroduction() {
  return (
    <IllustratedIntroduction
      illustration="RentalSearchIntroduction"
      width={222}
      height={113}
      title="Søg efter lejeboliger"
      text="Find ledige lejeboliger i det område, du er interesseret i."
    />
  );
}

export default RentalSearchIntroduction;
