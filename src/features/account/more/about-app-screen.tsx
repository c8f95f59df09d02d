import { StyleSheet, View } from 'react-native';
import { Heading } from '@/ui/ui-atoms/heading/heading';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import { MorePage } from './more-page';

/** Who makes the app, where its data come from, and who gets to know what about its users. */
const SECTIONS = [
  {
    title: 'Appen er udviklet og bliver vedligeholdt af Kalvora.',
    paragraphs: [
      'Kalvora begyndte som en hjemmeside med boliger til salg. I dag ejer og driver Kalvora både hjemmesiden og appen, hvor du også finder lejeboliger, solgte boliger og boliger, der snart kommer til salg.',
      'Vores formål er at gøre det så let som muligt for boligkøbere at finde den bolig, de leder efter. Derfor giver appen dig på få sekunder et overblik over tusindvis af boliger.',
    ],
  },
  {
    title: 'Validitet af data og ansvarsfraskrivelse',
    paragraphs: [
      'Vi modtager oplysningerne om hver bolig direkte fra ejendomsmægleren, når boligen bliver sat til salg. Vi får også besked med det samme, når mægleren ændrer prisen, eller når boligen ikke længere er til salg, så vi hurtigt kan fortælle dig det.',
      'Kalvora indsamler og viser oplysninger om de boliger, der er udbudt, men tager ikke ansvar for, at oplysningerne på hjemmesiden og i appen er korrekte. Det gælder også oplysninger, som du finder gennem links.',
    ],
  },
  {
    title: 'Trafik og adfærdsmåling',
    paragraphs: [
      'Vi måler, hvordan appen bliver brugt, med Google Analytics for Firebase. Tjenesten får at vide, hvilke sider du åbner, og hvad du søger efter og trykker på. Er du logget ind, får den også en kode, der står for dig, men hverken dit navn eller din email. På Android optager vi desuden besøg i appen med Microsoft Clarity, som ser, hvad der sker på skærmen, men ikke hvad du skriver. Vi bruger målingerne til at vedligeholde og forbedre appen, og alle data bliver behandlet anonymt.',
    ],
  },
  {
    title: 'Andre tjenester, som appen bruger',
    paragraphs: [
      'Din profil ligger hos Amazon Cognito, som får din email og din adgangskode, når du opretter en profil eller logger ind. Logger du ind med Facebook, Apple eller Google, får de at vide, at du bruger Kalvora.',
      'Notifikationer bliver sendt med Firebase Cloud Messaging fra Google, som får en adresse på din telefon og det, der står i beskeden. Firebase Remote Config fortæller appen, om den skal opdateres, og får at vide, hvilken version du har.',
      'Kortene kommer fra Google på Android og fra Apple på iPhone og iPad. De får at vide, hvilket område du ser på.',
      'Når du ser en boligs offentlige vurdering, får en vurderingstjeneste ejendommens nummer og kommune. Når du ser rejsetider, får en rutetjeneste boligens placering og de steder, du vil rejse til.',
      'Søger du i nærheden af dig selv, bliver din placering sendt til Kalvora sammen med søgningen.',
    ],
  },
] as const;

export function AboutAppScreen() {
  return (
    <MorePage title="Om appen">
      <View style={styles.sections}>
        {SECTIONS.map(({ title, paragraphs }) => (
          <View key={title} style={styles.section}>
            <Heading level={2} style={styles.title}>
              {title}
            </Heading>
            {paragraphs.map((paragraph) => (
              <Text key={paragraph} style={styles.paragraph}>
                {paragraph}
              </Text>
            ))}
          </View>
        ))}
      </View>
    </MorePage>
  );
}

const styles = StyleSheet.create({
  sections: { gap: SPACING.xl },
  section: { gap: SPACING.md },
  title: { ...TYPE.lead, fontWeight: 'bold', color: COLORS.content.primary },
  paragraph: { ...TYPE.body, color: COLORS.content.secondary },
});
