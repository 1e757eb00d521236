namespace Screens;

/// <summary>Sums up a robot's chain, one cell for each kind of reward, and leads to its page.</summary>
public sealed class SpecialOfferButtonElement : Script
{
    public RobotShowcase Showcase = null!;
    public OfferDayTimer Timer = null!;
    public SceneObject ContentParent = null!;

    /// <summary>Carries a <see cref="UIElementOfferButton"/>.</summary>
    public Template UiElementOfferButton = null!;

    RarityType rarity;

    /// <summary>The page is about to open: whatever popup holds such a button closes.</summary>
    public static event Action? HidePopup;

    public RobotNameType RobotName { get; private set; }

    public void FillRootWithOffers(RobotNameType robotNameType, RarityType rarityType)
    {
        RobotName = robotNameType;
        rarity = rarityType;
        Showcase.Show(RobotName);
        RefreshOffers();
        Timer.Enabled = true;
        Timer.UpdateTimerState();
    }

    public void OnButtonOpenClicked()
    {
        if (Object.InParents<GUIPopup>() is { IsHidden: true }) return;
        HidePopup?.Invoke();
        SpecialOfferPopup.Open(RobotName);
    }

    protected override void OnActivated()
    {
        Listen(Timer.DayEnded, RefreshOffers);
        Timer.Enabled = RobotName != RobotNameType.None;
        if (Timer.Enabled) Timer.UpdateTimerState();
    }

    void RefreshOffers()
    {
        var sums = ServiceLocator.GetManager<OffersManager>().GetAggregatedRewards(rarity);
        foreach (var (cell, (type, sum)) in ContentParent.KeepChildren<UIElementOfferButton>(sums.Count, UiElementOfferButton).Zip(sums))
            cell.InitializeElement(type, sum, RobotName);
    }
}

/// <summary>One kind of reward in the summary of a chain.</summary>
public sealed class UIElementOfferButton : Component
{
    public Image Image = null!;
    public Label Text = null!;
    public Sprite GoldIcon = null!, GemsIcon = null!;
    public SceneObject MainRoot = null!;
    public EquipmentUIElementForOffer EquipmentUIElementForOffer = null!;

    /// <param name="amount">Coins are counted in coin units.</param>
    public void InitializeElement(RewardType rewardType, int amount, RobotNameType robotType)
    {
        Text.SetConvertedValue(RobotChains.AmountOf(rewardType, amount), CountConverter.XPrefix);
        Text.Object.Active = !EquipmentUIElementForOffer.IsEquipment(rewardType);
        Image.Sprite = GetSpriteForReward(rewardType);
        Image.Object.Active = Image.Sprite is not null;
        MainRoot.Active = !EquipmentUIElementForOffer.TryShow(rewardType, robotType);
    }

    public Sprite? GetSpriteForReward(RewardType rewardType) =>
        rewardType switch { RewardType.Coins => GoldIcon, RewardType.Gems => GemsIcon, _ => null };
}
