namespace Screens;

/// <summary>Sells energy for gems, and gives it for a few advertisements in every twelve hours.</summary>
public sealed class EnergyPopup : GUIPopup
{
    static readonly AdErrand Advertisement = new(nameof(EnergyPopup), "EnergyForAds");

    public Label CountOfEnergyForGems = null!, CountEnergyForAds = null!;
    public PriceButton GemsButton = null!, AdButton = null!;

    static EnergyModelController Energy => PlayerProfile.GetModelController<EnergyModelController>();
    static BalanceManager Balance => ServiceLocator.GetManager<BalanceManager>();
    static Price Cost => Price.Gems(Balance.PriceInGemsEnergy);

    // Buttons stay live while a popup leaves, so each handler tests its own condition.
    public void OnButtonForGemsPressed()
    {
        if (IsHidden || !Till.TryPay(Cost)) return;
        var prize = new Prize.Energy(Balance.EnergyRewardForGems);
        Prizes.Give(prize);
        PrizeFlight.Play(prize, from: CountOfEnergyForGems);
    }

    public void OnWatchAdEnergyButtonClicked()
    {
        if (Energy.RemainingAdViewedCount <= 0) CustomDebug.Log("No energy ad attempts left");
        else if (!IsHidden) Advertisement.Run(this, PayForAd);
    }

    protected override void OnActivated()
    {
        base.OnActivated();
        CountOfEnergyForGems.Text = $"{Balance.EnergyRewardForGems}";
        CountEnergyForAds.Text = $"{Balance.EnergyRewardForAds}";
        GemsButton.ShowPrice(Cost);
        ShowViews();
    }

    // It also runs when the popup has gone: give first, then show.
    void PayForAd()
    {
        Energy.RestoreEnergyFromAd();
        if (!IsRunning) return;
        PrizeFlight.Play(new Prize.Energy(Balance.EnergyRewardForAds), from: CountEnergyForAds);
        ShowViews();
    }

    void ShowViews()
    {
        var data = Energy.GetEnergyData();
        if (data.UpdateAdViewRestoreTimer())
        {
            data.RemainingAdViewedCount = EnergyData.AdAllowance;
            Energy.MarkAsDirty();
        }
        if (data.RemainingAdViewedCount > 0) AdButton.ShowAd($"{data.RemainingAdViewedCount}/{EnergyData.AdAllowance}");
        else AdButton.ShowWait(() => data.AdViewResetTime - Clock.Utc, then: ShowViews);
    }
}
