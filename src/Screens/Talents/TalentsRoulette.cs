/*
 * Runs a roll of talents from the first spin to the player's pick. Spin stores the callback and
 * starts SpinColumns, which draws the talents, fills the reels, lends a level to the first reel's
 * result and starts the animation; EndSpin then opens the choice. Rerolls go through the same
 * SpinColumns. A press on a reel ends in OnTalentSelected, which takes the lent level back and
 * hands the talent to the callback. Build must have filled the fields before Spin is called.
 */
namespace Screens;

/// <summary>
/// The panel of a roll: a cabinet of three reels, and under it the ways to spin again. The player takes the result of one reel.
/// Until then the first one's result holds the level, so that a roll that was paid for is not lost with the program.
/// </summary>
public sealed class TalentsRoulette : Script
{
    public const string ChoosingTerm = "ui.selectTalent.title";
    const string SpinningTerm = "ui.talentsRoulette.title";

    const int Reels = 3, TalentInColumn = 6, Lamps = 9;
    const float LampSize = 28;
    const float ColumnSpinDuration = 1.25f, DelayBetweenColumnSpin = 0.15f, LockedAlpha = 0.45f;
    const float ButtonWidth = 324, ButtonHeight = 124;

    /// <summary>
    /// Three reels of 320 take 960 of the tall 1032, and three of 500 take 1500 of the wide 1620.
    /// The rest is for gaps and edges, so a change here must be matched by the cell sizes in Build.
    /// </summary>
    public static readonly Vector2 TallCabinet = new(1032, 1040), WideCabinet = new(1620, 860);

    /// <summary>Analytics know the place by this name.</summary>
    static readonly AdErrand Advertisement = new("TalentsRoulettePopup", "TalentReroll") { NeedsOwner = true };

    internal TalentsRouletteColumn[] RouletteColumns = [];
    internal PriceButton UpdateButton = null!, AdUpdateButton = null!;
    PriceButton noAdUpdateButton = null!;
    Button noAdOfferButton = null!;
    Label titleText = null!;

    /// <summary>Holds the four buttons.</summary>
    readonly UiGroup rerolls = new();

    readonly FeedbackPlayer spinFeedback = new(new SoundFeedback("sounds/whoosh"));
    List<TalentType>[]? spinTalents;
    Action<TalentType>? onTalentSelected;
    TalentType? preSavedTalent;
    /// <summary>
    /// Counts rerolls of either kind since Spin, so one for an advertisement also moves the next
    /// gem price on, from the cost at 0 to the cost at 1.
    /// </summary>
    int updateCount;
    bool adWatched, isChoosing;

    public Signal OnSpinFinished { get; } = new();

    public bool IsRolling => onTalentSelected is not null;

    static TalentsManager Talents => ServiceLocator.GetManager<TalentsManager>();
    Price RerollPrice => Price.Gems(Talents.GetUpdateButtonCost(updateCount));

    public static SceneObject Build()
    {
        var roulette = new TalentsRoulette();
        // ToList keeps one set of reels. Left lazy, the query would run once for the scripts and
        // again for the grid, and the scripts would belong to reels that are not shown.
        var columns = Enumerable.Range(1, Reels).Select(number => TalentsRouletteColumn.Build(number).Named($"Reel{number}")).ToList();
        roulette.RouletteColumns = [.. columns.Select(column => column.Require<TalentsRouletteColumn>())];
        var reels = Ui.Grid(Reels, default, Theme.Gap / 2, columns)
            .Placed(tall: new(default, new(320, 880), Columns: Reels), wide: new(default, new(500, 700), Columns: Reels));
        var cabinet = Ui.Panel(Theme.Purple).Named("Cabinet")
            .Placed(tall: new(new(0, 60), TallCabinet), wide: new(new(0, 56), WideCabinet))
            .Holding(reels, LampRow(Alignment.Top, -44), LampRow(Alignment.Bottom, 44),
                OverCabinet(Ui.Label(size: Theme.TitleText)).As(out roulette.titleText));
        var again = Ui.Column(gap: Theme.Gap / 2, Ui.Text("talents.reroll", Theme.BodyText).Tinted(Theme.Sky), roulette.Rerolls())
            .ByShape((it, wide) => it.Pinned(Alignment.Centre, y: wide ? -496 : -610));
        var light = Ui.Image(Lights.Glow).Tinted(Theme.Purple.Bottom).Stretched();
        return Ui.Box("Roulette").Stretched().Holding(light, cabinet, again).With(roulette.spinFeedback).With(roulette);
    }

    /// <summary>Makes it the cabinet's title. Its parent must have the same middle as the cabinet.</summary>
    public static SceneObject OverCabinet(SceneObject title) => title.Tinted(Theme.Gold)
        .Placed(tall: new(new(0, 620), new(1000, 100)), wide: new(new(0, 500), new(1600, 100)));

    /// <summary>
    /// Starts a roll with the advertisement unused and the price at its first step. preSavedTalent
    /// is forgotten, not reverted, so a level still lent by an unfinished roll stays with the
    /// player.
    /// </summary>
    public void Spin(Action<TalentType> onSelected)
    {
        onTalentSelected = onSelected;
        preSavedTalent = null;
        adWatched = false;
        updateCount = 0;
        AdUpdateButton.ShowAd();
        noAdUpdateButton.ShowFree();
        SpinColumns();
    }

    protected override void OnActivated()
    {
        foreach (var column in RouletteColumns)
            Listen(column.OnTalentSelected, OnTalentSelected);
    }

    // No-ads can be taken, or run out, in the middle of a roll.
    protected override void OnFrame(float dt) => HandleUpdateButtons();

    internal void OnUpdateButtonClicked()
    {
        // The price is read before RerollTalents raises updateCount, so the player pays what the
        // button showed.
        if (isChoosing && Till.TryPay(RerollPrice, ifShort: () => GUIManager.ShowPopupOnce(PopupType.GemsPopup)))
            RerollTalents();
    }

    /// <summary>The errand shows nothing to a player without advertisements, and counts one as seen.</summary>
    internal void OnNoAdUpdateButtonClicked() => OnAdUpdateButtonClicked();

    void OnAdUpdateButtonClicked()
    {
        if (!isChoosing || adWatched) return;
        // Locks before the errand runs, so a second press meets the guard above. A refusal unlocks
        // here, a reroll in EndSpin.
        SetChoosing(false);
        Advertisement.Run(this, RerollForAd, onRefused: _ => SetChoosing(true));
    }

    void OnOfferAdsButtonPressed()
    {
        if (isChoosing) GUIManager.ShowPopupOnce(PopupType.NoAdsOfferPopup);
    }

    void HandleUpdateButtons()
    {
        // With ads and none watched: gems, advertisement and the offer. With ads and one watched:
        // gems and the offer. Without ads: the free reroll alone, and after it gems alone.
        bool hasAds = AdErrand.Ads.HasAds();
        noAdOfferButton.Object.Active = hasAds;
        UpdateButton.Object.Active = hasAds || adWatched;
        AdUpdateButton.Object.Active = hasAds && !adWatched;
        noAdUpdateButton.Object.Active = !hasAds && !adWatched;
    }

    void RerollForAd()
    {
        // Without a roll there is no callback left, and a reroll would lend a level that no pick
        // takes back.
        if (!IsRolling) return;
        adWatched = true;
        RerollTalents();
    }

    void RerollTalents()
    {
        updateCount++;
        SpinColumns();
    }

    void SpinColumns()
    {
        SetChoosing(false);
        titleText.Text = Texts.Translate(SpinningTerm);
        UpdateButton.ShowPrice(RerollPrice);
        HandleUpdateButtons();

        // Comes before the draw, so the candidates are asked for without the lent level, and
        // before PreSaveTalent, which overwrites the record of who holds it.
        RevertPreSavedTalent();
        spinTalents ??= [.. RouletteColumns.Select(_ => new List<TalentType>())];
        var candidates = Talents.GetAvailableTalentsForRoulette();

        // So few are all on the reels.
        rerolls.Object.Parent!.Active = candidates.Count > Reels;
        new TalentDraw(candidates, end => Rand.Range(0, end), nameof(TalentsRoulette))
            .FillColumns(spinTalents, TalentInColumn);
        foreach (var (column, talents) in RouletteColumns.Zip(spinTalents))
        {
            column.FillTalents(talents, LifeToken);
            column.ResetGroupPosition();
        }
        // FillTalents has already settled the result, so the level can be lent before the reel
        // moves.
        PreSaveTalent(RouletteColumns[0].PeekTalentType);

        spinFeedback.Play();
        // The reels start at 0.15, 0.30 and 0.45 seconds, and the last wait of 1.25 ends at 1.70,
        // just when the third reel stops.
        var spin = Tweens.Sequence().BindTo(this);
        foreach (var column in RouletteColumns) spin.Wait(DelayBetweenColumnSpin).Call(() => column.Spin(ColumnSpinDuration));
        spin.Wait(ColumnSpinDuration).OnComplete(EndSpin);
    }

    void EndSpin()
    {
        SetChoosing(true);
        titleText.Text = Texts.Translate(ChoosingTerm);
        OnSpinFinished.Raise();
    }

    void SetChoosing(bool choosing)
    {
        isChoosing = rerolls.Interactable = rerolls.TakesTouches = choosing;
        rerolls.Alpha = choosing ? 1 : LockedAlpha;
        foreach (var column in RouletteColumns) column.CanSelect = choosing;
    }

    void PreSaveTalent(TalentType talent)
    {
        preSavedTalent = talent;
        TalentsManager.ChangeLevel(talent, 1);
    }

    void RevertPreSavedTalent()
    {
        if (preSavedTalent is { } talent) TalentsManager.ChangeLevel(talent, -1);
        preSavedTalent = null;
    }

    void OnTalentSelected(TalentType talent)
    {
        if (onTalentSelected is not { } tell) return;
        // Cleared before the call: IsRolling is false by then, a second result is ignored, and the
        // callback may start the next Spin without having its own callback wiped.
        onTalentSelected = null;
        SetChoosing(false);
        // Taken back even when the same talent was picked, so granting the level is left to the
        // callback.
        RevertPreSavedTalent();
        tell(talent);
    }

    static SceneObject LampRow(Alignment edge, float y) =>
        Ui.Row(gap: 80, Enumerable.Range(0, Lamps).Select(_ => Ui.Image(Plates.Rounded(LampSize / 2)).Tinted(Theme.Gold).Sized(LampSize)))
            .Pinned(edge, y: y);

    /// <summary>
    /// Fills the button fields while Build puts the screen together. The group sits on the row, so
    /// its parent is the column that also has the caption, and SpinColumns hides both at once.
    /// </summary>
    SceneObject Rerolls() => Ui.Row(
            Ui.PriceButton(ButtonWidth, ButtonHeight).Named("RerollForGems").As(out UpdateButton)
                .Calls<TalentsRoulette>(it => it.OnUpdateButtonClicked()),
            Ui.PriceButton(ButtonWidth, ButtonHeight).Named("RerollForAd").As(out AdUpdateButton)
                .Calls<TalentsRoulette>(it => it.OnAdUpdateButtonClicked()),
            Ui.PriceButton(ButtonWidth, ButtonHeight).Named("RerollFree").As(out noAdUpdateButton)
                .Calls<TalentsRoulette>(it => it.OnNoAdUpdateButtonClicked()),
            Ui.IconButton("icons/no-ads", Theme.Slate, ButtonHeight, captionTerm: "ui.result.noAds").Named("NoAds").As(out noAdOfferButton)
                .Calls<TalentsRoulette>(it => it.OnOfferAdsButtonPressed()))
        .With(rerolls);
}
