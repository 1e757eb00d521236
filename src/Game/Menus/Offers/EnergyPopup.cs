/*
 * Both ways to get energy start with a press: gems are exchanged at once, while an advertisement
 * goes through an AdErrand that is handed PayForAd. OnFrame reads the energy data anew and
 * switches between button and timer, so the press handlers never touch the display of the views.
 * It also refills the views when their wait is over.
 */
namespace Game;

/// <summary>Sells energy for gems, and gives it for a few advertisements in every twelve hours.</summary>
public sealed class EnergyPopup : GUIPopup
{
    public const string NoGemsTerm = "energy.noGems";

    public Label CountOfEnergyForGems = null!, CountEnergyForAds = null!, PriceInGems = null!;
    public Label CountADForEnergyText = null!, TimerTextOfEnergyAds = null!;

    /// <summary>One of the two shows: the button while views are left, else the wait.</summary>
    public SceneObject ActiveWatchAdButton = null!, TimerRoot = null!;

    /// <summary>The faces of the button: for a player without advertisements, and for the others.</summary>
    public SceneObject FreeWatchAdEnergyButton = null!, WatchAdEnergyButton = null!;

    public UiParticles AdParticles = null!, GemParticles = null!;

    TimeLeft timeLeft;
    /// <summary>
    /// Null until the first OnFrame, so that the text is written then whatever the count is.
    /// </summary>
    int? shownViews;

    static EnergyModelController Energy => PlayerProfile.GetModelController<EnergyModelController>();
    static BalanceManager Balance => ServiceLocator.GetManager<BalanceManager>();
    static bool HasAds => PlayerProfile.GetModelController<AdModelController>().HasAds();

    public void OnButtonForGemsPressed()
    {
        if (IsHidden) return;
        var wallet = PlayerProfile.GetModelController<CurrenciesModelController>();
        // A balance equal to the price is enough. With less, the player gets the popup or message
        // and nothing is bought.
        if (wallet.GemsAmount < Balance.PriceInGemsEnergy)
        {
            GUIManager.ShowPopupOrMessage(PopupType.NotEnoughGemsPopup, NoGemsTerm);
            UIEffectManager.PlayClickDefaultButtonEffects();
            return;
        }
        GemParticles.Play();
        Energy.AddEnergy(Balance.EnergyRewardForGems);
        wallet.SpendGems(Balance.PriceInGemsEnergy);
    }

    public void OnWatchAdEnergyButtonClicked()
    {
        // Tested again at the press, as the button's visibility only follows the count from
        // OnFrame.
        if (!IsHidden && Energy.RemainingAdViewedCount > 0) new AdErrand(nameof(EnergyPopup), "EnergyForAds").Run(this, PayForAd);
    }

    public void OnBackButtonClicked()
    {
        Hide();
        UIEffectManager.PlayClickDefaultButtonEffects();
    }

    protected override void OnActivated()
    {
        base.OnActivated();
        (CountOfEnergyForGems.Text, CountEnergyForAds.Text) = ($"{Balance.EnergyRewardForGems}", $"{Balance.EnergyRewardForAds}");
        PriceInGems.SetConvertedValue(Balance.PriceInGemsEnergy);
        // Fills in the views, the button and the timer at once, without waiting for the first
        // frame.
        OnFrame(0);
    }

    protected override void OnFrame(float dt)
    {
        var data = Energy.GetEnergyData();
        // Comes before the count is read, so that refilled views bring the button back in the same
        // frame. The refill sets the full allowance, however many views were left, and must be
        // marked dirty as it changes the data directly.
        if (data.UpdateAdViewRestoreTimer())
        {
            data.RemainingAdViewedCount = EnergyData.AdAllowance;
            Energy.MarkAsDirty();
        }

        int views = data.RemainingAdViewedCount;
        if (views != shownViews) CountADForEnergyText.Text = $"{views}/{EnergyData.AdAllowance}";
        shownViews = views;
        (ActiveWatchAdButton.Active, TimerRoot.Active) = (views > 0, views <= 0);
        (WatchAdEnergyButton.Active, FreeWatchAdEnergyButton.Active) = (HasAds, !HasAds);
        // The wait is worked out from the reset time on each call and not counted down, so dt is
        // not needed.
        if (views <= 0) timeLeft.Show(TimerTextOfEnergyAds, data.AdViewResetTime - Clock.Utc);
    }

    /// <summary>
    /// Handed to the errand as its callback; the button itself gives no energy.
    /// </summary>
    void PayForAd()
    {
        AdParticles.Play();
        Energy.RestoreEnergyFromAd();
    }
}
