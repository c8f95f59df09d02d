import { IllustratedIntroduction } from '../illustrated-introduction/illustrated-introduction';

export function SoldSearchIntroduction() {
  return (
    <IllustratedIntroduction
      illustration="SoldSearchIntroduction"
      width={159}
      height={144}
      title="Tjek boligpriserne i dit område"
      text="Søg efter kommune, by eller vej for at finde salgspriser på boliger."
    />
  );
}

export default SoldSearchIntroduction;
