/*
 * Shows one free pack of a robot's cards and gives it out when its button is pressed. Build lays
 * out the parts and fills the fields that refer to them; Initialize has to run next, as it sets
 * the robot, the count and the key that taking the pack relies on. Whether it is taken is not kept
 * in the object but read from the stored preference each time.
 */
namespace Screens;

/// <summary>One pack of a robot's cards, which can be taken once until its mark is cleared.</summary>
public sealed class FragmentsOfHeroesElement : Script
{
    internal GemsOfferGUIElement OfferGUIElements = null!;
    internal SceneObject BenefitObj = null!;
    internal Label BenefitText = null!;
    RobotCardHand hand = null!;
    Label countText = null!;
    SceneObject takenMark = null!;

    RobotNameType robot;
    int cardsCount;
    /// <summary>
    /// The preference key of the taken flag, made from the robot and the purchase key.
    /// </summary>
    string mark = "";

    internal bool IsTaken => CustomPlayerPrefs.GetBool(mark);

    public static SceneObject Build()
    {
        var swatch = FragmentsOfRobotOfferButton.Colours;
        var pack = new FragmentsOfHeroesElement();
        var picture = Ui.Box("Picture").Holding(
            Ui.Image(Lights.Rays).Tinted(swatch.Light).Sized(560), RobotCardHand.Build(252).As(out pack.hand));
        pack.takenMark = Ui.Row(gap: Theme.Gap / 2, Ui.Icon("icons/check", 76), Ui.Text(PriceButton.TakenTerm))
            .Sized(400, 140).With(new Arrival()).ByShape((it, wide) => it.Aligned(wide ? Alignment.Centre : Alignment.Left));
        pack.BenefitObj = Ui.Image(Plates.Tile(Theme.Red)).Sized(216, 72).Anchored(Alignment.TopRight, -Theme.Gap, -Theme.Gap)
            .Holding(Ui.Label(size: Theme.BodyText).Stretched(Theme.Gap / 2, Theme.Gap / 2, 0, Theme.Lift / 2).As(out pack.BenefitText));
        // The button and the mark share this box, and ShowTakenState makes just one of them
        // active.
        var action = Ui.Box("Action").Holding(
            Ui.OfferButton(400, 140).Named("Take").Sounding("sounds/reward").As(out pack.OfferGUIElements), pack.takenMark);
        return Ui.Panel(swatch).Named("Pack").With(new Arrival { FromScale = 0.9f }).Holding(
            picture.Placed(tall: new(new(-235, 8), default, Scale: 0.72f), wide: new(new(0, 90), default, Scale: 1)),
            Ui.Label(size: Theme.HeadlineText - 12).As(out pack.countText)
                .Placed(tall: new(new(186, 96), new(220, 110), Alignment.Left), wide: new(new(0, -146), new(400, 110), Alignment.Centre)),
            action.Placed(tall: new(new(270, -76), default), wide: new(new(0, -276), default)),
            pack.BenefitObj).With(pack);
    }

    public void Initialize(RobotNameType robotType, int cardsCount, string purchaseKey, int elementIndex)
    {
        robot = robotType;
        // The key has to be set before ShowTakenState runs below, which reads the flag stored
        // under it.
        mark = RobotPackOffer.MarkOf(robot, purchaseKey);
        this.cardsCount = cardsCount;
        hand.Show(robot, cardsCount);
        countText.SetConvertedValue(cardsCount, CountConverter.XPrefix);
        OfferGUIElements.Initialize(StoreOffer.Once(purchaseKey), cardsCount);
        ShowTakenState();
        // The index counts from 0: the first pack has no badge, the second says "fragments.more",
        // and those after it "fragments.most".
        BenefitObj.Active = elementIndex > 0;
        BenefitText.Text = Texts.Translate(elementIndex > 1 ? "fragments.most" : "fragments.more");
    }

    protected override void OnActivated() =>
        Listen(OfferGUIElements.OnOfferPress, _ => Take());

    void ShowTakenState()
    {
        takenMark.Active = IsTaken;
        OfferGUIElements.Object.Active = !IsTaken;
    }

    void Take()
    {
        if (IsTaken) return;
        // The flag is set before the cards are shown, so a second press stops at the check above
        // and gives nothing more.
        CustomPlayerPrefs.SetBool(mark, true, isSaveImmediately: true);
        ShowTakenState();
        SingleCardsPopup.Show(new Prize.Cards(robot, cardsCount));
    }
}
