namespace Screens;

/// <summary>The two piggy banks, in the shop and in their popup: a tab for each, and the button that empties a full one.</summary>
public sealed class PiggyButtonElement : Script
{
    const int GoldTab = 0, PinkTab = 1;

    internal Tabs Tabs = null!;
    internal PiggyBankUIElement View = null!;

    /// <summary>Shown while the chosen pig is full.</summary>
    PriceButton offerButton = null!;

    /// <summary>Padded, or the list would cut the mark on the last tab.</summary>
    public static SceneObject BuildInShop() => Build(wideHeight: 1020).Padded(Theme.Gap / 2);

    public static SceneObject Build(float wideHeight)
    {
        var pigs = new PiggyButtonElement();
        var button = Ui.PriceButton(460, 150).Named("TakePiggy").As(out pigs.offerButton)
            .Calls<PiggyButtonElement>(it => it.OnOfferButtonPressed());
        var stage = PiggyBankUIElement.Build(wideHeight, button).As(out pigs.View);
        return Ui.Column(Ui.TabStrip("deals.piggy.gold", "deals.piggy.pink").As(out pigs.Tabs), stage).Named("Piggies").With(pigs);
    }

    internal void OnOfferButtonPressed()
    {
        var pig = View.Pig;
        if (pig.IsFull && InParents<GUIPopup>() is not { IsHidden: true }) Till.Purchase(pig.Offer, () => Grant(pig)).Forget();
    }

    protected override void OnActivated()
    {
        Listen(Tabs.Changed, ShowPig);
        Tabs.Selected = PiggyBank.Pink.CanTake && !PiggyBank.Gold.CanTake ? PinkTab : GoldTab;
        ShowPig(Tabs.Selected);
    }

    protected override void OnFrame(float dt) => CheckAndUpdateOfferState();

    void ShowPig(int tab)
    {
        View.InitializeUI(isPinkPiggy: tab == PinkTab);
        offerButton.ShowOffer(View.Pig.Offer, waitTerm: "deals.piggy.opens");
        CheckAndUpdateOfferState();
    }

    // While both pigs are active, the chosen tab needs no mark.
    void CheckAndUpdateOfferState()
    {
        offerButton.Object.Active = View.Pig.IsFull;
        int unmarked = PiggyBank.Gold.IsActive && PiggyBank.Pink.IsActive ? Tabs.Selected : -1;
        Tabs.IndicatorOf(GoldTab).SetText(unmarked != GoldTab && PiggyBank.Gold.CanTake);
        Tabs.IndicatorOf(PinkTab).SetText(unmarked != PinkTab && PiggyBank.Pink.CanTake);
        Tabs.SetGift(GoldTab, PiggyBank.Gold.CanTake);
        Tabs.SetGift(PinkTab, PiggyBank.Pink.CanTake);
    }

    void Grant(PiggyBank pig)
    {
        var prize = pig.Prize;
        pig.PayOut();
        GiftPopup.Show([prize], offerButton);
        CheckAndUpdateOfferState();
    }
}
