/*
 * Lays out one land of the map and wires its parts to a LandUIElement. Build makes the component
 * first, so that the road, Island, Sign and Pedestal can write their parts into its fields, and
 * adds it to the outer box last. Each part has a tall and a wide layout, and side mirrors or
 * shifts them so that neighbouring lands alternate. Presses on the island and on the buttons of
 * the sign go back to the LandUIElement, which decides what they do.
 */
namespace Screens;

/// <summary>One land of the map: its island on one side, its sign on the other, and the road to the next.</summary>
static class LandCell
{
    const float IslandSize = 520, SignWidth = 510, ButtonWidth = 430, ButtonHeight = 128, CardSize = 100;

    /// <summary>In a tall window a sign faces its island across the road.</summary>
    const float IslandX = 268, SignX = -262;

    /// <summary>In a wide one it hangs under its island, and the islands float in turn lower and higher by the swing.</summary>
    const float IslandY = 200, Swing = 50, SignTop = -70;

    static readonly Colour Untravelled = Colour.White.WithAlpha(0.5f);

    /// <param name="side">Of the island: -1 left or low, 1 right or high.</param>
    public static SceneObject Build(int side)
    {
        // Side must be -1 or 1, since it is used as a factor: 0 would flatten the road to no width
        // and put island and sign on top of each other in a tall window.
        var cell = new LandUIElement { LockedTint = Colour.Hex(0x8890C0), MadnessLockedMessageKey = "ui.lands.locked" };
        // Scaling by -side mirrors the picture so that the road bends towards the next land. In a
        // wide window islands float at 200 - 50 = 150 or 200 + 50 = 250, and the road is 2 * 50 +
        // 50 = 150 high to span that step of 100 with some to spare.
        var road = Ui.Image(MapArt.Road).Scaled(-side, 1, 1).As(out Image stones)
            .Placed(tall: new(new(-side * 44, 320), new(440, 330)), wide: new(new(400, IslandY - 30), new(330, 2 * Swing + 50)));
        cell.Road = road.Add(new TwoStateColorImage { Image = stones, ActiveColor = Theme.Gold, InactiveColor = Untravelled });
        // What belongs to the island shares this box, so moving the box for the window's shape
        // carries pedestal, helipad and marks along.
        var place = Ui.Box("Place").Holding(
            Ui.Image(Lights.Rays).Tinted(Theme.Gold).Sized(900).As(out cell.NextMark),
            Island(cell),
            Pedestal().As(out cell.UnlockHolder).ByShape(
                tall => tall.Pinned(Alignment.Centre, side * 85, -295), wide => wide.Pinned(Alignment.Centre, 325, -195)),
            Ui.Box("Helipad").As(out cell.HelicopterPivot).ByShape(
                tall => tall.Pinned(Alignment.Centre, side * 115, 260), wide => wide.Pinned(Alignment.Centre, -230, 200)),
            NewMark().Sounded("sounds/reward").Pinned(Alignment.Centre, y: -150).As(out cell.OpenedMark));
        return Ui.Box("Land").Holding(
            road,
            place.ByShape(
                tall => tall.Pinned(Alignment.Centre, side * IslandX), wide => wide.Pinned(Alignment.Centre, y: IslandY + side * Swing)),
            Sign(cell).ByShape((sign, wide) =>
            {
                // Pinned comes first, and pivot and position are then set for both shapes, so
                // nothing of the other layout stays behind when the window changes.
                sign.Pinned(Alignment.Centre);
                // Held by its top edge in a wide window, the sign grows downwards when its text is
                // longer and does not push into the island.
                sign.UiRect.Pivot = (wide ? Alignment.Top : Alignment.Centre).Anchor;
                // For side 1 in a wide window the island reaches down to 250 - 260 = -10 and the
                // sign begins at -70 + 50 = -20. For side -1 it is -110 and -120, so the gap stays
                // 10.
                sign.UiRect.AnchoredPosition = wide ? new(0, SignTop + side * Swing) : new(side * SignX, -10);
            })).With(cell);
    }

    /// <summary>Springs onto a land that has just been opened.</summary>
    public static SceneObject NewMark() => Ui.Row(Ui.Text("ui.lands.opened")).Named("NewLand").Padded(new Padding(28, 28, 8, 16))
        .With(new Image { Sprite = Plates.Face(Theme.Red, Theme.SmallRadius), TakesTouches = false })
        .With(new Arrival { FromScale = 3, Seconds = 0.6f }).Turned(0, 0, -5).Inactive();

    static SceneObject Island(LandUIElement cell)
    {
        // The area that takes the press is smaller than the picture by a margin on each side,
        // while the glow is 1.5 * 520 = 780 wide and stays transparent until the button look
        // raises it as its highlight.
        var island = Ui.Pressable(
            Ui.Image(Lights.Glow).Sized(IslandSize * 1.5f).With(new UiGroup { Alpha = 0 }).As(out UiGroup highlight),
            Ui.Icon(size: IslandSize).As(out cell.LandPicture),
            Ui.Icon("icons/lock", 132).Pinned(Alignment.Centre, y: -60).As(out cell.LockMark),
            Ui.Tile(Theme.Green, 104, "icons/check").Pinned(Alignment.Centre, y: -150).As(out cell.DoneMark));
        island.Require<ButtonLook>().Highlight = highlight;
        return island.Named("Island").Sized(IslandSize - 2 * Theme.Margin).As(out cell.LandButton)
            .Calls<LandUIElement>(land => land.OnLandButtonPressed());
    }

    static SceneObject Sign(LandUIElement cell)
    {
        var cards = Ui.Column(gap: 6,
            Ui.Text("ui.lands.newCards", Theme.SmallText + 2).Tinted(Theme.Sky), Ui.Row(gap: 10).High(CardSize).As(out var strip));
        // The template is a function, so a card's picture is built when the element asks for one,
        // not together with the sign.
        cell.Cards = cards.Add(new UnlockedCardsUIElement { Content = strip, CardTemplate = new(() => Ui.Picture(Theme.Slate, CardSize)) });

        var fight = Fight("ui.lands.fight", Theme.Yellow).Named("Fight").As(out cell.ActiveButton).With(new Beckon()).As(out cell.Beckon);
        // The fight button must have a child named Face, or this fails while the map is being
        // built. The inactive sprite is the yellow face, and the active one is purple.
        cell.MadnessLook = fight.Add(new TwoStateSpriteImage
        {
            Image = fight.Find("Face")!.Require<Image>(),
            ActiveSprite = Plates.Face(Theme.Purple, Theme.Radius),
            InactiveSprite = Plates.Face(Theme.Yellow, Theme.Radius),
        });
        // A plain plate with a Button on it, so that a locked land still answers a press. Fight,
        // Again and Locked all call OnFightButtonClicked, which has to tell the cases apart
        // itself.
        var locked = Ui.Image(Plates.Well()).Named("Locked").Sized(ButtonWidth, 100).With(new Button())
            .Holding(Ui.Paragraph("ui.lands.locked", Theme.SmallText).Stretched(Theme.Gap / 2))
            .Calls<LandUIElement>(land => land.OnFightButtonClicked()).As(out cell.NotActiveButton);

        return Ui.Column(gap: 14,
                Ui.Title("ui.lands.title", Theme.ButtonText).Filling().High(64).As(out cell.NameText),
                Ui.Paragraph("ui.lands.title", Theme.SmallText + 2).Filling().As(out cell.DescriptionText),
                cards, fight, Fight("ui.lands.again", Theme.Blue).Named("Again").As(out cell.DoneButton), locked)
            .Named("Sign").Wide(SignWidth).Padded(new Padding(Theme.Gap, Theme.Gap, Theme.Gap, Theme.Margin))
            .Backed(Plates.Panel(Theme.Night));
    }

    /// <summary>
    /// The label shows Departure.EnergyCost, 5, while Departure.Try takes the amount its caller
    /// passes. Both need the same number for the label to hold.
    /// </summary>
    static SceneObject Fight(string term, Swatch swatch) => Ui.Button(term, swatch, Ui.Amount("icons/energy", $"{Departure.EnergyCost}"))
        .Sized(ButtonWidth, ButtonHeight).Sounding(default).Calls<LandUIElement>(land => land.OnFightButtonClicked());

    static SceneObject Pedestal()
    {
        // The sprite is loaded as the pedestal is built, so the catalogue has to be filled before
        // any cell is made.
        var holder = new LandsUnlockHolder { DefaultSprite = Assets.Load<Sprite>("lands/forest/pedestal") };
        var robot = Ui.Icon(size: 164).Pinned(Alignment.Centre, y: 30).As(out Image portrait)
            .With(new UnlockedRobotView { RobotImage = portrait }).As(out holder.UnlockedRobot);
        // Robot and chest share the pedestal's middle, and the holder gets both.
        return Ui.Icon(size: 260).Named("Pedestal").As(out holder.BackgroundImage)
            .Holding(robot, Chest().As(out holder.LandChest)).With(holder);
    }

    static SceneObject Chest()
    {
        var chest = new LandChestUIElement();
        var badge = Ui.Badge().As(out Image plate).Having(out Label mark);
        // CostUIElement changes only the text; whoever owns the price sets the currency icon.
        var cost = Ui.Amount(default, size: Theme.SmallText).Having(out Image currency).Having(out Label price)
            .With(new CostUIElement { Icon = currency, CostText = price }).As(out chest.Cost);
        return Ui.Pressable(Ui.Icon(size: 150).As(out chest.ChestImage), badge, cost.Pinned(Alignment.Bottom),
                Ui.Label(size: Theme.SmallText).Pinned(Alignment.Bottom).As(out chest.RemainingTimeText),
                Ui.Flight("icons/key").As(out chest.KeyParticles))
            .Named("Chest").Sized(150).Pinned(Alignment.Centre, y: 20).As(out chest.CollectButton)
            .With(new NewItemsIndicator { Background = plate, Text = mark }).As(out chest.Badge)
            .With(new FeedbackPlayer(new SoundFeedback("sounds/chest-lid"))).As(out chest.ClaimFeedback)
            .With(chest).Calls<LandChestUIElement>(element => element.OnCollectButtonClicked());
    }
}
