namespace Screens;

/// <summary>
/// One land of the map: its island on one side, its sign on the other, and the road to the next. The island tells more about it, the
/// button on the sign starts the battle.
/// </summary>
public sealed class LandUIElement : Script
{
    const float IslandSize = 520, SignWidth = 510, ButtonWidth = 430, ButtonHeight = 128;

    /// <summary>In a tall window a sign faces its island across the road.</summary>
    const float IslandX = 268, SignX = -262;

    /// <summary>In a wide one it hangs under its island, and the islands float in turn lower and higher by the swing.</summary>
    const float IslandY = 200, Swing = 50, SignTop = -70;

    static readonly Colour LockedTint = Colour.Hex(0x8890C0), Untravelled = Colour.White.WithAlpha(0.5f);

    /// <summary>Shows the picture, and tells more.</summary>
    internal Button LandButton = null!;

    internal Image LandPicture = null!;
    internal UnlockedCardsUIElement Cards = null!;
    internal LandsUnlockHolder UnlockHolder = null!;
    internal UiRect HelicopterPivot = null!;

    /// <summary>The second shows when the player first sees the land open.</summary>
    internal SceneObject NextMark = null!, OpenedMark = null!;

    /// <summary>Exactly one of the three is shown.</summary>
    internal Button ActiveButton = null!;

    Button doneButton = null!, lockedButton = null!;

    SceneObject doneMark = null!, lockMark = null!;

    /// <summary>Keeps the light round the lowest button off the text, where no cards stand between them.</summary>
    SceneObject air = null!;

    TranslatedText nameText = null!, descriptionText = null!, lockText = null!;
    Beckon beckon = null!;

    /// <summary>To the next land; on once the player has gone that way.</summary>
    TwoStateImage road = null!;

    /// <summary>The plate of <see cref="ActiveButton"/>; on in madness.</summary>
    TwoStateImage madnessLook = null!;

    Land land = null!;
    bool isLocked, isMadnessOn;

    public Button FightButton => doneButton.Object.Active ? doneButton : ActiveButton;

    /// <param name="side">Of the island: -1 left or low, 1 right or high.</param>
    internal static SceneObject Build(int side)
    {
        var cell = new LandUIElement();
        var road = Ui.Image(MapArt.Road).Scaled(-side, 1, 1).As(out Image stones)
            .Placed(tall: new(new(-side * 44, 320), new(440, 330)), wide: new(new(400, IslandY - 30), new(330, 2 * Swing + 50)));
        cell.road = road.Add(new TwoStateColorImage { Image = stones, ActiveColor = Theme.Gold, InactiveColor = Untravelled });
        var place = Ui.Box("Place").Holding(
            Ui.Image(Lights.Rays).Tinted(Theme.Gold).Sized(900).As(out cell.NextMark),
            cell.Island(),
            LandsUnlockHolder.Build().As(out cell.UnlockHolder).ByShape(
                tall => tall.Pinned(Alignment.Centre, -side * 345, 366), wide => wide.Pinned(Alignment.Centre, 344, -195)),
            Ui.Box("Helipad").As(out cell.HelicopterPivot).ByShape(
                tall => tall.Pinned(Alignment.Centre, side * 115, 260), wide => wide.Pinned(Alignment.Centre, -230, 200)),
            NewMark().Sounded("sounds/reward").Pinned(Alignment.Centre, y: -150).As(out cell.OpenedMark));
        return Ui.Box("Land").Holding(
            road,
            place.ByShape(
                tall => tall.Pinned(Alignment.Centre, side * IslandX), wide => wide.Pinned(Alignment.Centre, y: IslandY + side * Swing)),
            cell.Sign().ByShape((sign, wide) =>
            {
                sign.Pinned(Alignment.Centre);
                sign.UiRect.Pivot = (wide ? Alignment.Top : Alignment.Centre).Anchor;
                sign.UiRect.AnchoredPosition = wide ? new(0, SignTop + side * Swing) : new(side * SignX, -22);
            })).With(cell);
    }

    public void Initialize(Land land, List<AssetRef<Sprite>> cards, bool locked, bool completed, bool madness)
    {
        this.land = land;
        isLocked = locked;
        isMadnessOn = madness;
        Object.Name = land.LocationId;
        land.LandVisual.LandImageReference.SetLoadedSprite(LandPicture, LifeToken);
        LandPicture.Colour = locked ? LockedTint : Colour.White;
        nameText.Term = land.LandVisual.NameOfLandText;
        descriptionText.Term = land.LandVisual.DescriptionOfLandText;
        Cards.ShowCards(cards, LifeToken);
        air.Active = !Cards.Object.Active;

        lockedButton.Object.Active = lockMark.Active = locked;
        lockedButton.TakesTouches = madness;
        lockText.Term = LockTerm(madness);
        doneButton.Object.Active = doneMark.Active = !locked && completed;
        ActiveButton.Object.Active = !locked && !completed;
        madnessLook.SetState(madness);
        UnlockHolder.Object.Active = false;
    }

    /// <param name="isNext">It is the land to fight for.</param>
    /// <param name="leadsOn">There is a land after it.</param>
    /// <param name="isTravelled">That land is open.</param>
    public void ShowWay(bool isNext, bool leadsOn, bool isTravelled)
    {
        NextMark.Active = beckon.Enabled = isNext;
        road.Object.Active = leadsOn;
        road.SetState(isTravelled);
    }

    /// <summary>Why a land is locked. A mad victory opens none.</summary>
    internal static string LockTerm(bool isMadness) => isMadness ? "ui.lands.locked.madness" : "ui.lands.locked";

    internal void OnLandButtonPressed() => GUIManager.ShowPopupOnce<LandInformationPopup>(
        PopupType.LandInformationPopup, popup => popup.InitializeScreen(land, isLocked, isMadnessOn));

    internal void OnFightButtonClicked()
    {
        if (!isLocked) Departure.Try(land, isMadnessOn, Departure.EnergyCost).Forget();
        else if (isMadnessOn) GUIManager.ShowRefusal(Texts.Translate(LockTerm(isMadness: true)));
    }

    /// <summary>Springs onto a land that has just been opened.</summary>
    internal static SceneObject NewMark() => Ui.Row(Ui.Text("ui.lands.opened")).Named("NewLand").Padded(new Padding(28, 28, 8, 16))
        .With(new Image { Sprite = Plates.Face(Theme.Red, Theme.SmallRadius), TakesTouches = false })
        .With(new Arrival { FromScale = 3, Seconds = 0.6f }).Turned(0, 0, -5).Inactive();

    SceneObject Island()
    {
        var island = Ui.Pressable(
            Ui.Image(Lights.Glow).Sized(IslandSize * 1.5f).With(new UiGroup { Alpha = 0 }).As(out UiGroup highlight),
            Ui.Icon(size: IslandSize).As(out LandPicture),
            Ui.Icon("icons/lock", 132).Pinned(Alignment.Centre, y: -60).As(out lockMark),
            Ui.Tile(Theme.Green, 104, "icons/check").Pinned(Alignment.Centre, y: -150).As(out doneMark));
        island.Require<ButtonLook>().Highlight = highlight;
        return island.Named("Island").Sized(IslandSize - 2 * Theme.Margin).As(out LandButton)
            .Calls<LandUIElement>(land => land.OnLandButtonPressed());
    }

    SceneObject Sign()
    {
        var fight = Fight("ui.lands.fight", Theme.Yellow).Named("Fight").As(out ActiveButton).With(new Beckon()).As(out beckon);
        madnessLook = fight.Add(new TwoStateSpriteImage
        {
            Image = fight.Find("Face")!.Require<Image>(),
            ActiveSprite = Plates.Face(Theme.Purple, Theme.Radius),
            InactiveSprite = Plates.Face(Theme.Yellow, Theme.Radius),
        });
        var locked = Ui.Pressable(
                Ui.Image(Plates.Well()).Stretched(),
                Ui.Paragraph("ui.lands.locked", Theme.SmallText).Stretched(Theme.Gap / 2).As(out lockText))
            .Named("Locked").Sized(ButtonWidth, 100)
            .Calls<LandUIElement>(land => land.OnFightButtonClicked()).As(out lockedButton);

        return Ui.Column(gap: 14,
                Ui.Title("ui.lands.title", Theme.ButtonText).Filling().High(64).As(out nameText),
                Ui.Paragraph("ui.lands.title", Theme.SmallText + 2).Filling().As(out descriptionText),
                UnlockedCardsUIElement.Build().As(out Cards),
                Ui.Box("Air").High(4).As(out air),
                fight,
                Fight("ui.lands.again", Theme.Blue).Named("Again").As(out doneButton),
                locked)
            .Named("Sign").Wide(SignWidth).Padded(new Padding(Theme.Gap, Theme.Gap, Theme.Gap, Theme.Margin))
            .Backed(Plates.Panel(Theme.Night));
    }

    static SceneObject Fight(string term, Swatch swatch) => Ui.Button(term, swatch, Ui.Amount("icons/energy", $"{Departure.EnergyCost}"))
        .Costing().Sized(ButtonWidth, ButtonHeight).Calls<LandUIElement>(land => land.OnFightButtonClicked());
}
