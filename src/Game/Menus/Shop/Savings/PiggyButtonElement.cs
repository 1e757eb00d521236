namespace Game;

/// <summary>The two piggy banks, in the shop and in their popup: a tab for each, and the button that empties a full one.</summary>
public sealed class PiggyButtonElement : Script
{
    const int GoldTab = 0, PinkTab = 1;

    public Tabs Tabs = null!;
    public PiggyBankUIElement View = null!;

    /// <summary>Shown while the chosen pig is full.</summary>
    public PriceButton OfferButton = null!;

    /// <summary>A pig was emptied: its tab, and what it paid.</summary>
    public static event Action<int, int>? OnGranted;

    public void OnOfferButtonPressed()
    {
        var pig = View.Pig;
        if (pig.IsFull && InParents<GUIPopup>() is not { IsHidden: true }) Till.Purchase(pig.Offer, () => Grant(pig)).Forget();
    }

    protected override void OnActivated()
    {
        Listen(Tabs.Changed, ShowPig);
        Tabs.Selected = GoldTab;
        ShowPig(GoldTab);
    }

    protected override void OnFrame(float dt) => CheckAndUpdateOfferState();

    void ShowPig(int tab)
    {
        View.InitializeUI(isPinkPiggy: tab == PinkTab);
        OfferButton.ShowOffer(View.Pig.Offer);
        CheckAndUpdateOfferState();
    }

    // While both pigs are active, the chosen tab needs no mark.
    void CheckAndUpdateOfferState()
    {
        OfferButton.Object.Active = View.Pig.IsFull;
        int unmarked = PiggyBank.Gold.IsActive && PiggyBank.Pink.IsActive ? Tabs.Selected : -1;
        Tabs.IndicatorOf(GoldTab).SetText(unmarked != GoldTab && PiggyBank.Gold.IsFull);
        Tabs.IndicatorOf(PinkTab).SetText(unmarked != PinkTab && PiggyBank.Pink.IsFull);
    }

    void Grant(PiggyBank pig)
    {
        int amount = pig.Capacity;
        pig.PayOut();
        AutoModeCollectRewardPopup.Show(pig.Reward, amount);
        CheckAndUpdateOfferState();
        OnGranted?.Invoke(Tabs.Selected, amount);
    }
}
