namespace Game;

/// <summary>Keeps three counters at what the player has.</summary>
public sealed class WalletView : Script
{
    public RollingNumber Energy = null!, Gems = null!;
    public RollingNumber? Coins;

    CurrenciesModelController currencies = null!;
    EnergyModelController energy = null!;

    protected override void OnCreated()
    {
        currencies = PlayerProfile.GetModelController<CurrenciesModelController>();
        energy = PlayerProfile.GetModelController<EnergyModelController>();
        Gems.Writer = CountConverter.ToText;
        Coins?.Writer = CountConverter.ToText;
        Energy.Writer = static amount => $"{amount}/{EnergyDataExtensions.GetEnergyMaxCount()}";
        Show();
    }

    // Looked up every frame, since some changes of a balance raise no event.
    protected override void OnFrame(float dt) => Show();

    void Show()
    {
        (Energy.Value, Gems.Value) = (energy.EnergyCount, currencies.GemsAmount);
        Coins?.Value = currencies.CoinsAmount;
    }
}
