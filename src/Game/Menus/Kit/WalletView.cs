namespace Game;

/// <summary>Keeps its counters at what the player has, so that no popup counts coins of its own.</summary>
public sealed class WalletView : Script
{
    public RollingNumber? Energy, Coins, Gems;

    /// <summary>The counter of the newest wallet that shows one, which is the one that lies on top.</summary>
    public static RollingNumber? TopCounter(Currency currency) =>
        Objects.All<WalletView>().Select(wallet => wallet.CounterOf(currency)).MaxBy(counter => counter?.Serial);

    protected override void OnCreated()
    {
        Gems?.Writer = CountConverter.ToText;
        Coins?.Writer = CountConverter.ToText;
        Energy?.Writer = static amount => $"{amount}/{EnergyDataExtensions.GetEnergyMaxCount()}";
        OnFrame(0);
    }

    // Looked up every frame, since some changes of a balance raise no event.
    protected override void OnFrame(float dt)
    {
        Energy?.Value = Till.Balance(Currency.Energy);
        Coins?.Value = Till.Balance(Currency.Coins);
        Gems?.Value = Till.Balance(Currency.Gems);
    }

    RollingNumber? CounterOf(Currency currency) => currency switch { Currency.Coins => Coins, Currency.Gems => Gems, _ => Energy };
}
