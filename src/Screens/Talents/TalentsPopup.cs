/*
 * Runs the talents page: it shows each talent's level, sells rolls of the roulette and opens the
 * two weekly offers. A press of the roll button pays with a free spin or coins, swaps the board
 * for the roulette and waits for OnTalentSelected, which raises the talent and brings the board
 * back. Levels and spins live in TalentsManager, and the page only reads them again, through
 * UpdateButtons, after each change. Free spins and the booster's talents arrive by signals, which
 * are listened to on activation.
 */
namespace Screens;

/// <summary>The board of talents, a tile for each; and beside or under it the desk from which a roll of the roulette is paid.</summary>
public sealed class TalentsPopup : GUIPopup
{
    /// <summary>Talent levels, all together, from which the two offers are made.</summary>
    const int OffersFromLevel = 10;

    /// <summary>With so many talents at their top, the booster is no longer offered.</summary>
    const int BoosterEndsAtMaxed = 5;

    /// <summary>The shades that leave the roulette bright for the first choice.</summary>
    internal const string AroundCabinet = "AroundCabinet";

    /// <summary>
    /// Holds the running roulette; its IsRolling keeps the page from closing and from starting a
    /// second roll.
    /// </summary>
    internal TalentsRoulette Roulette = null!;
    internal SceneObject TalentsSpinButton = null!, TalentsBoosterButton = null!;

    /// <summary>All that gives way to the roulette.</summary>
    SceneObject board = null!;

    /// <summary>
    /// The parent of the talent tiles. InitializeScreen fills it, as the number of talents is read
    /// only then.
    /// </summary>
    SceneObject talentsRoot = null!;
    Button unlockButton = null!;
    TwoStateActiveElement twoStateFreeUnlockButton = null!;
    Label upgradeCostText = null!, freeCountText = null!, levelText = null!;

    /// <summary>What there is to say of spins; and, once no talent is left for them, in their place.</summary>
    SceneObject about = null!, learnt = null!;

    PriceLook rollLook = null!;
    readonly FeedbackPlayer levelFeedback = new(new SoundFeedback("sounds/level-up"));
    /// <summary>
    /// In the order of AllTalents, by which InitializeScreen pairs them.
    /// </summary>
    readonly List<TalentView> talentViews = [];

    static TalentsManager Talents => ServiceLocator.GetManager<TalentsManager>();
    static TalentsModelController SavedTalents => TalentsManager.Model;
    /// <summary>
    /// Worked out anew at each read from the player's level, so a roll costs what the level asks
    /// before the talent rises, and the button must be refreshed afterwards.
    /// </summary>
    static Price Cost => Price.Coins(Talents.GetTalentCost(Talents.GetPlayerLevel()));

    /// <summary>A talent can rise now: by a spin that is free or can be paid, or by one of the two offers.</summary>
    internal static bool CanRaise => FeatureTutorialType.Talents.IsOpen()
        && ((Talents.HasAvailableTalents() && (SavedTalents.FreeSpinsCount > 0 || Till.CanPay(Cost))) || HasSupply || HasBooster);

    /// <summary>
    /// Needs a talent that can still rise, since spins would be of no use without one.
    /// </summary>
    static bool OffersSpins => Talents.GetPlayerLevel() >= OffersFromLevel && Talents.HasAvailableTalents();

    /// <summary>
    /// The fifth talent to reach its top ends this offer, even if others can still rise.
    /// </summary>
    static bool OffersBooster => Talents.GetPlayerLevel() >= OffersFromLevel && Talents.AllTalents.Count(IsAtTop) < BoosterEndsAtMaxed;

    /// <summary>
    /// The two properties above decide whether an offer's button is there at all; these two add
    /// that it can be taken now.
    /// </summary>
    static bool HasSupply => OffersSpins && TalentSupplyPopup.CanTake;
    static bool HasBooster => OffersBooster && TalentsBoosterPopup.CanTake;

    /// <summary>
    /// The order is fixed by the fields: Desk creates the roll button that the page focuses, and
    /// Guide needs that button as well as the roulette's reels.
    /// </summary>
    public static SceneObject Build()
    {
        var popup = new TalentsPopup();
        popup.talentsRoot = Ui.Grid(5, default, Theme.Gap - 4).Placed(
            tall: new(new(0, 176), new(328, 238), Columns: 3),
            wide: new(new(-336, 0), new(344, 388), Columns: 5));
        popup.board = Ui.Box("Board").Stretched().Holding(popup.talentsRoot, popup.Desk());
        var content = Ui.Box().Holding(popup.board, TalentsRoulette.Build().As(out popup.Roulette).Inactive())
            .With(popup.levelFeedback);
        var page = Ui.Page(PopupType.TalentsPopup, "tab.talents", content, popup, Theme.Purple,
            [Currency.Energy, Currency.Coins, Currency.Gems]).Focusing(popup.unlockButton);
        // Added last, so that the guide lies over the whole content of the page.
        page.Find("Page")!.Holding(popup.Guide());
        return page;
    }

    /// <summary>Whoever left a roll would never learn which talent it gave him.</summary>
    public override void CloseButton_OnClick()
    {
        // Refuses to close during a roll, which is already paid for, and tells the player to
        // choose.
        if (Roulette.IsRolling) GUIManager.ShowRefusal(Texts.Translate(TalentsRoulette.ChoosingTerm));
        else base.CloseButton_OnClick();
    }

    protected override void OnActivated()
    {
        base.OnActivated();
        var saved = SavedTalents;
        // Listening starts before the first drawing, so no change of the spins falls between the
        // two.
        Listen(saved.OnFreeSpinsAmountChanged, OnFreeSpinsAmountChanged);
        Listen(TalentsBoosterPopup.OnTalentUpdateAfterOffer, ActivateTalentsFromBooster);
        InitializeScreen();
    }

    internal void OnUnlockButtonClicked()
    {
        // Checked before anything is paid: a second press during a roll, or one with no talent
        // left to raise, must not cost a spin or coins.
        if (IsHidden || Roulette.IsRolling || !Talents.HasAvailableTalents()) return;
        // A free spin goes first, and coins are asked for only if there was none. If they fall
        // short, the coin popup is offered and no roll begins.
        if (!SavedTalents.TryUseFreeSpin() && !Till.TryPay(Cost, ifShort: () => GUIManager.ShowPopupOnce(PopupType.CoinsPopup)))
            return;
        ShowRoulette(true);
        // The talent isn't known yet; it comes through the callback, and nothing is raised until
        // then.
        Roulette.Spin(OnTalentSelected);
    }

    internal void OnOfferOfFreeSpinButtonClicked() => OpenOffer(PopupType.TalentSupplyPopup);

    /// <summary>The roulette's wheel on its turning rays.</summary>
    public static SceneObject Emblem(float size) => Ui.Box("Emblem").Sized(size).Holding(
        Ui.Image(Lights.Glow).Tinted(Theme.Purple.Top).Sized(size * 1.5f),
        TurningRays.Build(Theme.Gold).Sized(size * 1.5f),
        Ui.Icon("talents/wheel", size));

    void InitializeScreen()
    {
        // The page may be activated again after a roll, so it starts from the board each time.
        Roulette.Object.Active = false;
        // Brings the number of tiles to that of the talents, reusing those that exist. It must
        // come before the Zip below, which would leave out talents without a tile.
        UIExtensions.MaintainElementsCount(
            Talents.AllTalents.Count, talentViews, new(() => TalentView.Build(new TalentView())), talentsRoot);
        foreach (var (talent, view) in Talents.AllTalents.Zip(talentViews))
        {
            int level = Talents.GetTalentLevel(talent.Type);
            view.UpdateView(talent.Type, level, LifeToken);
            // Level zero means not yet won, and looks locked. It follows UpdateView, which sets
            // the type that gives the colour.
            view.SetLockState(level == 0);
        }
        UpdateButtons();
    }

    /// <summary>
    /// To be called after any change of levels or spins, for the total, the price and the offers
    /// all depend on them.
    /// </summary>
    void UpdateButtons()
    {
        // The player's level against the sum of all talents' top levels.
        levelText.Text = $"{Talents.GetPlayerLevel()}/{Talents.AllTalents.Sum(talent => talent.LevelsCount)}";
        UpdateUnlockButton();
        UpdateSpecialButtons();
    }

    void UpdateUnlockButton()
    {
        // While some talent can rise, the button and the explanation show; afterwards the closing
        // words take their place. The two are never seen together.
        unlockButton.Object.Active = about.Active = Talents.HasAvailableTalents();
        learnt.Active = !about.Active;
        twoStateFreeUnlockButton.SetActive(SavedTalents.FreeSpinsCount > 0);
        freeCountText.Text = $"{CountConverter.XPrefix}{SavedTalents.FreeSpinsCount}";
        upgradeCostText.Text = CountConverter.ToText(Cost.Amount);
        // No price while a roll is free, so the button isn't judged by the player's coins.
        rollLook.Price = SavedTalents.FreeSpinsCount > 0 ? null : Cost;
    }

    void UpdateSpecialButtons()
    {
        TalentsSpinButton.Active = OffersSpins;
        TalentsBoosterButton.Active = OffersBooster;

        // What is free comes before a roll for coins.
        var offer = HasSupply ? TalentsSpinButton : HasBooster ? TalentsBoosterButton : null;
        // The first focus goes to a free spin, then to a supply that can be taken, then to the
        // booster, and otherwise to the roll button. The last fallback is also used when there is
        // no offer.
        Require<FocusScope>().First = SavedTalents.FreeSpinsCount > 0 ? unlockButton : offer?.Require<Button>() ?? unlockButton;
    }

    static bool IsAtTop(TalentData talent) => Talents.GetTalentLevel(talent.Type) >= talent.LevelsCount;

    void OnOfferOfTalentsButtonClicked() => OpenOffer(PopupType.TalentsBoosterPopup);

    void OpenOffer(PopupType offer)
    {
        if (!IsHidden) GUIManager.ShowPopupOnce(offer);
    }

    /// <summary>
    /// Swaps board and roulette. Both are switched on for a moment, the focus moves, and only then
    /// does one of them go.
    /// </summary>
    void ShowRoulette(bool shown)
    {
        // The focus is passed on while both are there: a control that goes takes the focus with it.
        board.Active = Roulette.Object.Active = true;
        Focus.PassTo(shown ? Roulette.RouletteColumns[0].SelectButton : unlockButton);
        board.Active = !shown;
        Roulette.Object.Active = shown;
    }

    /// <summary>
    /// The board returns first, so that the tile is there to be animated. The raise comes before
    /// ShowRise, which reads the new level from the manager, and the buttons come last because
    /// price and total have changed.
    /// </summary>
    void OnTalentSelected(TalentType type)
    {
        ShowRoulette(false);
        TalentsManager.Raise(type);
        ShowRise(type);
        UpdateButtons();
    }

    /// <summary>
    /// The booster has already raised these talents before its signal, so they are only shown here.
    /// Raising them again would give two levels for one purchase.
    /// </summary>
    void ActivateTalentsFromBooster(List<TalentType> types)
    {
        types.ForEach(ShowRise);
        UpdateButtons();
        Focus.PassTo(unlockButton);
    }

    /// <summary>
    /// Unlocks the tile before the animation, which matters for a talent's first level. If no tile
    /// has this type, only the sound plays.
    /// </summary>
    void ShowRise(TalentType type)
    {
        var view = talentViews.Find(view => view.Type == type);
        view?.SetLockState(false);
        view?.PlayIncreaseLevelAnimation(Talents.GetTalentLevel(type));
        levelFeedback.Play();
    }

    void OnFreeSpinsAmountChanged(ChangeableValue<int> spins)
    {
        UpdateButtons();
        // Only a gain calls the focus to the roll button. When a spin is used up the focus is left
        // alone, as ShowRoulette is about to move it to the reels.
        if (spins.Delta > 0) Focus.PassTo(unlockButton);
    }

    /// <summary>
    /// Besides the panel, it fills the fields for the offers' buttons, the texts and the roll
    /// button, so Build can use them only after this call.
    /// </summary>
    SceneObject Desk()
    {
        TalentsSpinButton = Offer("talents.supply", "talents/wheel", Theme.Blue)
            .Placed(tall: new(new(-400, -52), new(196, 180)), wide: new(new(-146, -228), new(268, 200)))
            .Calls<TalentsPopup>(it => it.OnOfferOfFreeSpinButtonClicked()).MarkedWhile(static () => TalentSupplyPopup.CanTake);
        TalentsBoosterButton = Offer("talents.booster", "talents/booster", Theme.Orange)
            .Placed(tall: new(new(400, -52), new(196, 180)), wide: new(new(146, -228), new(268, 200)))
            .Calls<TalentsPopup>(it => it.OnOfferOfTalentsButtonClicked()).MarkedWhile(static () => TalentsBoosterPopup.CanTake);
        var level = Ui.Row(Ui.Text("talents.level"), Ui.Label(size: Theme.ButtonText).Tinted(Theme.Gold).As(out levelText))
            .ByShape((it, wide) => it.Pinned(Alignment.Centre, y: wide ? 90 : 100));
        var info = Ui.InfoButton(InfoType.Talents, "icons/chip").Anchored(Alignment.TopRight, -Theme.Gap, -Theme.Gap);
        var emblem = Emblem(380).Pinned(Alignment.Centre, y: 350);
        // One of a pair with the closing words below; UpdateUnlockButton shows just one of them.
        about = Ui.Paragraph("talents.about").Sized(560, 140).Pinned(Alignment.Centre, y: -36);

        // In a wide window the words are low on the desk with the tick above them. In a tall one
        // they move 92 to the right, to make room for the tick on their left.
        learnt = Ui.Title("talents.done").ByShape((it, wide) => it.Pinned(Alignment.Centre, wide ? 0 : 92, wide ? -330 : -48))
            .Holding(Ui.Tile(Theme.Green, 160, "icons/check")
                .ByShape((it, wide) => it.Pinned(wide ? Alignment.Top : Alignment.Left, wide ? 0 : -104, wide ? 104 : 0)));

        // Under an upright board there is no room for the picture and the explanation.
        var poster = Ui.Box("Poster").Stretched().Holding(emblem, about).With(new UiGroup())
            .ByShape((it, wide) => it.Require<UiGroup>().Alpha = wide ? 1 : 0);
        return Ui.Panel(new(0x54489C, 0x2F2A66)).Named("Desk")
            .Placed(tall: new(new(0, -646), new(1032, 328)), wide: new(new(920, 0), new(632, 1204)))
            .Holding(poster, level, info, TalentsSpinButton, TalentsBoosterButton, RollButton(), learnt);
    }

    SceneObject RollButton()
    {
        // Both looks stand in the same place: the count of free spins and the price in coins.
        // UpdateUnlockButton fills both and shows the one that applies.
        var looks = twoStateFreeUnlockButton = new()
        {
            Active = Ui.Amount("talents/wheel").Having(out freeCountText).Pinned(Alignment.Centre, y: -32),
            Inactive = Ui.Amount("icons/coin").Having(out upgradeCostText).Pinned(Alignment.Centre, y: -32),
        };
        return Ui.Button(Theme.Yellow, Theme.Radius,
                Ui.Text("talents.roll", 60).Across(Alignment.Top, 76, y: -14, margin: Theme.Gap), looks.Active, looks.Inactive)
            .Named("Roll").Priced(out rollLook).With(looks).As(out unlockButton)
            .Placed(tall: new(new(0, -48), new(560, 192)), wide: new(new(0, -464), new(560, 200)))
            .Calls<TalentsPopup>(it => it.OnUnlockButtonClicked());
    }

    /// <summary>
    /// The term serves as the caption's text and as the button's name alike, so changing it changes
    /// both.
    /// </summary>
    static SceneObject Offer(string term, AssetRef<Sprite> icon, Swatch swatch) => Ui.Button(swatch, Theme.Radius,
            Ui.Icon(icon, 108).Pinned(Alignment.Centre, y: 26),
            Ui.Text(term, Theme.BodyText).Across(Alignment.Bottom, 44, y: 16, margin: 12))
        .Named(term);

    SceneObject Guide()
    {
        // Taken from the roulette's columns, so the guide follows their number. With three reels,
        // the index 3 / 2 below is 1, the middle one.
        List<Button> reels = [.. Roulette.RouletteColumns.Select(column => column.SelectButton)];
        var choice = Ui.Spotlights(reels.Count);

        // The reels light up by themselves, and the title over them says what to do.
        foreach (var spot in choice.Children) spot.Find("Pointer")!.Active = spot.Require<ButtonLook>().Face!.Object.Active = false;

        // The ways to spin again wait for the choice, and look like it. The middle reel is the middle of the cabinet.
        choice.Children[reels.Count / 2].Holding(
            Ui.Shades(AroundCabinet)
                .Placed(tall: new(default, TalentsRoulette.TallCabinet), wide: new(default, TalentsRoulette.WideCabinet)),
            TalentsRoulette.OverCabinet(Ui.Text(TalentsRoulette.ChoosingTerm, Theme.TitleText)));
        // The controller gets the spots along with what they point at: the single one goes with
        // the roll button, the group with the reels. It also gets the roulette itself.
        return Ui.Box("Guide").Stretched().Holding(Ui.Spotlight().As(out SingleSpotTouchBlocker spin), choice)
            .With(new TalentScreenFeatureController(spin, unlockButton, choice.Require<MultipleSpotTouchBlocker>(), reels, Roulette));
    }
}
