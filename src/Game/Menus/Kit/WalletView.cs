namespace Game;

/// <summary>Keeps its counters at what the player has, so that no popup counts coins of its own.</summary>
public sealed class WalletView : Script
{
    public RollingNumber? Energy, Coins, Gems;

    readonly Dictionary<Currency, long> heldBack = [];

    /// <summary>What is the player's already but still flies to its counter, which leaves it out meanwhile.</summary>
    public int CoinsOnTheWay { get; set; }

    /// <inheritdoc cref="CoinsOnTheWay"/>
    public int GemsOnTheWay { get; set; }

    /// <summary>The counter that lies on top: on the highest canvas, and there in the newest popup.</summary>
    public static RollingNumber? TopCounter(Currency currency) => Objects.All<WalletView>()
        .Select(wallet => wallet.CounterOf(currency)).OfType<RollingNumber>()
        .MaxBy(counter => (counter.UiRect.Canvas?.Top.Order, counter.Serial));

    /// <summary>Keeps that much more of a gain off its counter, until a show has brought it there.</summary>
    public void HoldBack(Currency currency, long amount) => heldBack[currency] = Math.Max(0, heldBack.GetValueOrDefault(currency) + amount);

    public void Release(Currency currency) => heldBack.Remove(currency);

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
        Energy?.Value = Shown(Currency.Energy);
        Coins?.Value = Math.Max(0, Shown(Currency.Coins) - CoinsOnTheWay);
        Gems?.Value = Math.Max(0, Shown(Currency.Gems) - GemsOnTheWay);
    }

    long Shown(Currency currency) => Till.Balance(currency) - heldBack.GetValueOrDefault(currency);

    RollingNumber? CounterOf(Currency currency) => currency switch { Currency.Coins => Coins, Currency.Gems => Gems, _ => Energy };
}
