/*
 * Carries a roll from Spin to the callback that receives the chosen talent, and keeps the saved
 * profile in step with it. Each pass through SpinColumns takes back the level lent before, draws
 * anew, lends a level to the first column's result and plays the columns; EndSpin then lets the
 * player choose. The handlers of the reroll buttons lead back into SpinColumns, and
 * OnTalentSelected closes the roll. isChoosing is off while columns spin or an advertisement
 * errand runs, which keeps presses from overlapping.
 */
namespace Screens;

/// <summary>
/// The panel of a roll: columns spin, and the player takes the result of one. Until then the first column's
/// result holds the level, so that a roll that was paid for is never lost by leaving.
/// </summary>
public sealed class TalentsRoulettePopup : Script
{
    public const string SpinningTerm = "ui.talentsRoulette.title", ChoosingTerm = "ui.selectTalent.title";

    const int TalentInColumn = 6;
    const float ColumnSpinDuration = 1.25f, DelayBetweenColumnSpin = 0.15f, LockedAlpha = 0.45f;

    static readonly AdErrand Advertisement = new(nameof(TalentsRoulettePopup), "TalentReroll") { NeedsOwner = true };

    public Label TitleText = null!;
    public PriceButton UpdateButton = null!, AdUpdateButton = null!, NoAdUpdateButton = null!;
    public Button NoAdOfferButton = null!;

    /// <summary>Holds the four buttons.</summary>
    public UiGroup Rerolls = null!;

    /// <summary>
    /// Must be filled before activation, as OnActivated subscribes only to the columns that it
    /// finds then.
    /// </summary>
    public TalentsRouletteColumn[] RouletteColumns = [];
    public FeedbackPlayer SpinFeedback = null!;

    List<TalentType>[]? spinTalents;
    Action<TalentType>? onTalentSelected;
    TalentType? preSavedTalent;
    int updateCount;
    bool adWatched, isChoosing;

    public event Action? OnSpinFinished;

    public bool IsRolling => onTalentSelected is not null;

    static TalentsManager Talents => ServiceLocator.GetManager<TalentsManager>();
    static TalentsModelController Saved => PlayerProfile.GetModelController<TalentsModelController>();
    Price RerollPrice => Price.Gems(Talents.GetUpdateButtonCost(updateCount));

    public void Spin(Action<TalentType> onSelected)
    {
        onTalentSelected = onSelected;
        // Nothing is reverted here: a level lent by a roll that was never finished is kept.
        preSavedTalent = null;
        adWatched = false;
        updateCount = 0;
        AdUpdateButton.ShowAd();
        NoAdUpdateButton.ShowFree();
        SpinColumns();
    }

    public void OnUpdateButtonClicked()
    {
        if (isChoosing && Till.TryPay(RerollPrice, ifShort: () => GUIManager.ShowPopupOnce(PopupType.GemsPopup)))
            RerollTalents();
    }

    public void OnAdUpdateButtonClicked()
    {
        // adWatched is set only when the errand succeeds, so a refused one can be tried again, but
        // a second reroll of this kind in the same roll cannot.
        if (!isChoosing || adWatched) return;
        SetChoosing(false);
        Advertisement.Run(this, RerollForAd, onRefused: _ => SetChoosing(true));
    }

    /// <summary>The errand shows nothing to a player without advertisements, and counts one as seen.</summary>
    public void OnNoAdUpdateButtonClicked() => OnAdUpdateButtonClicked();

    public void OnOfferAdsButtonPressed()
    {
        if (isChoosing) GUIManager.ShowPopupOnce(PopupType.NoAdsOfferPopup);
    }

    protected override void OnActivated()
    {
        foreach (var column in RouletteColumns)
            Listen<Action<TalentType>>(OnTalentSelected, it => column.OnTalentSelected += it, it => column.OnTalentSelected -= it);
    }

    // No-ads can be taken, or run out, in the middle of a roll.
    protected override void OnFrame(float dt) => HandleUpdateButtons();

    static void ChangeLevel(TalentType talent, int by)
    {
        // Nothing limits the level here, so +1 and -1 must come in pairs for the same talent.
        Saved.GetTalentData(talent).Level += by;
        Saved.MarkAsDirty();
    }

    void HandleUpdateButtons()
    {
        // A player without ads sees only the free button until it is used, then only the gem
        // button. With ads, the gem button and the offer stay, and the advertisement goes once
        // watched.
        bool hasAds = AdErrand.Ads.HasAds();
        NoAdOfferButton.Object.Active = hasAds;
        UpdateButton.Object.Active = hasAds || adWatched;
        AdUpdateButton.Object.Active = hasAds && !adWatched;
        NoAdUpdateButton.Object.Active = !hasAds && !adWatched;
    }

    void RerollForAd()
    {
        if (!IsRolling) return;
        adWatched = true;
        RerollTalents();
    }

    void RerollTalents()
    {
        // Raised before SpinColumns, which shows the price: after the first reroll the button
        // shows the cost for 1, no longer that for 0.
        updateCount++;
        SpinColumns();
    }

    void SpinColumns()
    {
        SetChoosing(false);
        TitleText.Text = Texts.Translate(SpinningTerm);
        UpdateButton.ShowPrice(RerollPrice);
        HandleUpdateButtons();

        // The old level must go back before PreSaveTalent overwrites preSavedTalent, or nothing
        // would remember whom to take it from.
        RevertPreSavedTalent();
        spinTalents ??= [.. RouletteColumns.Select(_ => new List<TalentType>())];
        new TalentDraw(Talents.GetAvailableTalentsForRoulette(), end => Rand.Range(0, end), nameof(TalentsRoulettePopup))
            .FillColumns(spinTalents, TalentInColumn);
        foreach (var (column, talents) in RouletteColumns.Zip(spinTalents))
        {
            column.FillTalents(talents, LifeToken);
            column.ResetGroupPosition();
        }
        // Takes column 0, whichever the player will pick later; if he leaves before picking, this
        // is the talent he keeps.
        PreSaveTalent(RouletteColumns[0].PeekTalentType);

        SpinFeedback.Play();
        var spin = Tweens.Sequence().BindTo(this);
        foreach (var column in RouletteColumns) spin.Wait(DelayBetweenColumnSpin).Call(() => column.Spin(ColumnSpinDuration));
        // Columns start 0.15 apart, and this wait lasts as long as the last one spins. Three
        // columns end at 3 * 0.15 + 1.25 = 1.70 seconds.
        spin.Wait(ColumnSpinDuration).OnComplete(EndSpin);
    }

    void EndSpin()
    {
        SetChoosing(true);
        TitleText.Text = Texts.Translate(ChoosingTerm);
        OnSpinFinished?.Invoke();
    }

    void SetChoosing(bool choosing)
    {
        isChoosing = Rerolls.Interactable = choosing;
        Rerolls.Alpha = choosing ? 1 : LockedAlpha;
        foreach (var column in RouletteColumns) column.CanSelect = choosing;
    }

    void PreSaveTalent(TalentType talent)
    {
        preSavedTalent = talent;
        ChangeLevel(talent, 1);
        // Asked for as the spin begins, so that the lent level does not wait for the player's
        // choice to be saved.
        PlayerProfile.SaveSoon();
    }

    void RevertPreSavedTalent()
    {
        // Only marks the profile as changed; on a reroll, the PreSaveTalent that follows asks for
        // the save.
        if (preSavedTalent is { } talent) ChangeLevel(talent, -1);
        preSavedTalent = null;
    }

    void OnTalentSelected(TalentType talent)
    {
        if (onTalentSelected is not { } tell) return;
        // Cleared first, so that the callback can call Spin again and its new callback is not
        // lost.
        onTalentSelected = null;
        SetChoosing(false);
        RevertPreSavedTalent();
        tell(talent);
    }
}
