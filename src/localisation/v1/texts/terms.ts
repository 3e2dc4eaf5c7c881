import { outside } from '@/localisation/outsideValues';
import { t } from '@/localisation/textPair';

export const algemene = {
  voorwaarden: t(
    `Ik ga akkoord met de [productvoorwaarden van uur- en dagkaarten](${outside.productTerms.nl}) en met de [algemene voorwaarden voor stads- en streekvervoer](${outside.transportTerms.nl}).`,
    `I agree to the [product terms of hour and day tickets](${outside.productTerms.en}) and to the [general conditions for city and regional transport](${outside.transportTerms.en}).`,
  ),
};

export const customer = {
  service: {
    view: {
      all: {
        faq: {
          button: {
            link: t(outside.faq.nl, outside.faq.en),
            text: t('Meer veelgestelde vragen', 'More frequently asked questions'),
          },
        },
      },
    },
  },
};

export const hoe = {
  werkt: {
    het: t(
      `#### Ticket kiezen en kopen
- Kies een uur- of dagkaart, of een ticket voor de hele groep.
- Leg het in je winkelwagen en reken af met iDEAL of creditcard.
- Je vindt je ticket daarna bij Mijn tickets.

#### Activeren en reizen
- Activeer je ticket vlak voordat je instapt. Vanaf dat moment loopt de tijd.
- Houd de barcode voor de lezer bij het poortje of in het voertuig.
- Check met dezelfde barcode ook weer uit.

![Barcode voor de lezer](${outside.barcodeReaderPicture})

#### Waar is het geldig?
- In alle bussen, trams en metro's van Veluno.
- Niet in de trein en niet bij andere vervoerders.

Lees ook de [productvoorwaarden](${outside.productTerms.nl}).

**Let op: een geactiveerd ticket kun je niet meer ruilen of terugbrengen.**`,
      `#### Choose and buy a ticket
- Choose an hour or day ticket, or one ticket for the whole group.
- Put it in your shopping cart and pay with iDEAL or a credit card.
- You will then find your ticket under My tickets.

#### Activate and travel
- Activate your ticket just before you board. Your time starts at that moment.
- Hold the barcode in front of the reader at the gate or in the vehicle.
- Check out with the same barcode.

![Barcode in front of the reader](${outside.barcodeReaderPicture})

#### Where is it valid?
- On all Veluno buses, trams and metros.
- Not on trains, and not with other operators.

Please also read the [product terms](${outside.productTerms.en}).

**Please note: once activated, a ticket cannot be exchanged or returned.**`,
    ),
  },
};

export const privacy = {
  voorwaarden: t(
    `Ik heb de [privacyverklaring](${outside.privacyStatement}) gelezen en ga ermee akkoord.`,
    `I have read the [privacy statement](${outside.privacyStatement}) and agree to it.`,
  ),
};
