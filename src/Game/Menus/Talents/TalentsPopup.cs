/*
 * Shows one tile for each talent and raises levels in two ways: a roll of the roulette, which
 * calls back with the talent it picked, and the booster offer, whose event brings a list of
 * talents. Both go through the same raise, which changes the profile before the tile, and then
 * refresh the buttons. Levels, costs and spins are read anew from the manager and the profile at
 * each refresh, so the popup holds no copy that could grow stale.
 */
using ActionKit;

namespace Game;

/// <summary>Every talent as a tile, and the button that pays for a roll of the roulette.</summary>
public sealed class TalentsPopup : GUIPopup
{
    /// <summary>Talent levels, all together, from which the two offers are made.</summary>
    const int OffersFromLevel = 10;

    /// <summary>With so many talents at their top, the booster is no longer offered.</summary>
    const int BoosterEndsAtMaxed = 5;

    /// <summary>All that gives way to the roulette.</summary>
    public SceneObject Board = null!;

    public SceneObject TalentsRoot = null!;
    public Template TileTemplate = null!;
    public Button UnlockButton = null!;
    public TwoStateActiveElement TwoStateFreeUnlockButton = null!;
    public Label UpgradeCostText = null!, FreeCountText = null!, LevelText = null!;
    public TalentsRoulettePopup Roulette = null!;
    public SceneObject? TalentsSpinButton, TalentsBoosterButton;
    public FeedbackPlayer LevelFeedback = null!;

    readonly List<TalentView> talentViews = [];

    static TalentsManager Talents => ServiceLocator.GetManager<TalentsManager>();
    static TalentsModelController Saved => PlayerProfile.GetModelController<TalentsModelController>();
    static Price Cost => Price.Coins(Talents.GetTalentCost(Talents.GetPlayerLevel()));

    public void OnUnlockButtonClicked()
    {
        // Tested before the payment, as nothing here gives back a spin or coins: a press during a
        // roll, or with no talent left to raise, must cost nothing.
        if (IsHidden || Roulette.IsRolling || !Talents.HasAvailableTalents()) return;
        // A free spin goes first, and coins are asked for only when there is none.
        if (!Saved.TryUseFreeSpin() && !Till.TryPay(Cost, ifShort: () => GUIManager.ShowPopupOnce(PopupType.CoinsPopup)))
            return;
        ShowRoulette(true);
        Roulette.Spin(OnTalentSelected);
    }

    public void OnOfferOfFreeSpinButtonClicked() => OpenOffer(PopupType.TalentSupply);

    public void OnOfferOfTalentsButtonClicked() => OpenOffer(PopupType.TalentCardsOffer);

    protected override void OnActivated()
    {
        base.OnActivated();
        // Held once, so that the handler is removed from the same controller it was added to.
        var saved = Saved;
        Listen<Action<ChangeableValue<int>>>(OnFreeSpinsAmountChanged,
            it => saved.OnFreeSpinsAmountChanged += it, it => saved.OnFreeSpinsAmountChanged -= it);
        // The event is static and outlives this popup, so without the removal it would go on
        // calling it.
        Listen<Action<List<TalentType>>>(ActivateTalentsFromBooster,
            it => TalentsBoosterPopup.OnTalentUpdateAfterOffer += it, it => TalentsBoosterPopup.OnTalentUpdateAfterOffer -= it);
        InitializeScreen();
    }

    static bool IsAtTop(TalentData talent) => Talents.GetTalentLevel(talent.Type) >= talent.LevelsCount;

    void OpenOffer(PopupType offer)
    {
        if (!IsHidden) GUIManager.ShowPopupOnce(offer);
    }

    void InitializeScreen()
    {
        Roulette.Object.Active = false;
        // Must come before the pairing: Zip stops at the shorter list, so a talent without a tile
        // would be left out.
        UIExtensions.MaintainElementsCount(Talents.AllTalents.Count, talentViews, TileTemplate, TalentsRoot);
        foreach (var (talent, view) in Talents.AllTalents.Zip(talentViews))
        {
            int level = Talents.GetTalentLevel(talent.Type);
            view.UpdateView(talent.Type, level, LifeToken);
            view.SetLockState(level == 0);
        }
        UpdateButtons();
    }

    void ShowRoulette(bool shown)
    {
        // The focus is passed on while both are there: a control that goes takes the focus with it.
        Board.Active = Roulette.Object.Active = true;
        Focus.PassTo(shown ? Roulette.RouletteColumns[0].SelectButton : UnlockButton);
        Board.Active = !shown;
        Roulette.Object.Active = shown;
    }

    void OnTalentSelected(TalentType type)
    {
        ShowRoulette(false);
        Raise(type);
        UpdateButtons();
    }

    void ActivateTalentsFromBooster(List<TalentType> types)
    {
        // Raising does not test the maximum, so talents at their top are dropped here. The filter
        // is lazy: each talent is tested just before its own raise.
        foreach (var type in types.Where(type => !IsAtTop(Talents.GetTalentData(type)))) Raise(type);
        UpdateButtons();
    }

    /// <returns>The new level.</returns>
    int Raise(TalentType type)
    {
        // The level is written before listeners are told, so that they find the new one in the
        // profile.
        int level = ++Saved.GetTalentData(type).Level;
        Saved.MarkAsDirty();
        Saved.NotifyTalentLevelChanged(type);
        PlayerProfile.SaveSoon();

        // Without a tile of this type the level still counts; only the animation is left out.
        var view = talentViews.Find(view => view.Type == type);
        view?.SetLockState(false);
        view?.PlayIncreaseLevelAnimation(level);
        LevelFeedback.Play();
        return level;
    }

    void OnFreeSpinsAmountChanged(ChangeableValue<int> spins)
    {
        UpdateButtons();
    }

    void UpdateButtons()
    {
        LevelText.Text = $"{Talents.GetPlayerLevel()}/{Talents.AllTalents.Sum(talent => talent.LevelsCount)}";
        UpdateUnlockButton();
        UpdateSpecialButtons();
    }

    void UpdateUnlockButton()
    {
        UnlockButton.Interactable = Talents.HasAvailableTalents();
        TwoStateFreeUnlockButton.SetActive(Saved.FreeSpinsCount > 0);
        FreeCountText.Text = $"x{Saved.FreeSpinsCount}";
        UpgradeCostText.Text = CountConverter.ToText(Cost.Amount);
    }

    void UpdateSpecialButtons()
    {
        if (TalentsSpinButton is null || TalentsBoosterButton is null)
        {
            CustomDebug.LogWarning("[TalentsPopup] Кнопки talentsSpin или talentsBooster не назначены");
            return;
        }
        int level = Talents.GetPlayerLevel(), maxed = Talents.AllTalents.Count(IsAtTop);
        // With 12 talents, level 30 and 5 of them at their top, 5 < 12 keeps the spin offer, while
        // 5 < 5 is false and hides the booster.
        TalentsSpinButton.Active = level >= OffersFromLevel && maxed < Talents.AllTalents.Count;
        TalentsBoosterButton.Active = level >= OffersFromLevel && maxed < BoosterEndsAtMaxed;
    }
}
