using Game;

namespace Content;

/// <summary>Keeps its counters at what the player has, so that no popup counts coins of its own.</summary>
public sealed class WalletView : Script
{
    public RollingNumber? Energy, Coins, Gems;

    /// <summary>What is the player's already but still flies to its counter, which leaves it out meanwhile.</summary>
    public int CoinsOnTheWay { get; set; }

    /// <inheritdoc cref="CoinsOnTheWay"/>
    public int GemsOnTheWay { get; set; }

    /// <summary>The counter that lies on top: on the highest canvas, and there in the newest popup.</summary>
    public static RollingNumber? TopCounter(Currency currency) => Objects.All<WalletView>()
        .Select(wallet => wallet.CounterOf(currency)).OfType<RollingNumber>()
        .MaxBy(counter => (counter.UiRect.Canvas?.Top.Order, counter.Serial));

    /// <summary>Keeps that much more of a gain off its counter, until a show has brought it there.</summary>
    public void HoldBack(Currency currency, int amount)
    {
        if (currency == Currency.Coins) CoinsOnTheWay = Math.Max(0, CoinsOnTheWay + amount);
        if (currency == Currency.Gems) GemsOnTheWay = Math.Max(0, GemsOnTheWay + amount);
    }

    public void Release(Currency currency) => HoldBack(currency, -int.MaxValue);

    /// <summary>Lets coins or gems that were just given fly to their counter, which waits for them.</summary>
    /// <param name="line">As in <see cref="PrizeFlight.Play"/>.</param>
    public void Collect(Prize prize, Component from, int line = 0)
    {
        var currency = prize is Prize.Coins ? Currency.Coins : Currency.Gems;
        HoldBack(currency, prize.Amount);
        OnFrame(0);
        PrizeFlight.Play(prize, from, onArrived: () => HoldBack(currency, -prize.Amount), line: line);
    }

    protected override void OnCreated()
    {
        Gems?.Writer = CountConverter.ToText;
        Coins?.Writer = CountConverter.ToText;
        Energy?.Writer = static amount => $"{amount}/{EnergyDataExtensions.GetEnergyMaxCount()}";
        OnFrame(0);
    }

    protected override void OnActivated()
    {
        var talents = TalentsManager.Model;
        Listen(talents.OnTalentLevelChanged, (TalentType _) => RewriteEnergy());
        Listen(LocalizationItemManager.OnLanguageChanged, Rewrite);
        RewriteEnergy();
    }

    // Looked up every frame, since some changes of a balance raise no event.
    protected override void OnFrame(float dt)
    {
        Energy?.Value = Till.Balance(Currency.Energy);
        Coins?.Value = Math.Max(0, Till.Balance(Currency.Coins) - CoinsOnTheWay);
        Gems?.Value = Math.Max(0, Till.Balance(Currency.Gems) - GemsOnTheWay);
    }

    // A counter writes itself only when its amount changes, and a talent changes the maximum.
    void RewriteEnergy() => Energy?.Set(Till.Balance(Currency.Energy));

    /// <summary>Large amounts read differently in another language.</summary>
    void Rewrite()
    {
        RewriteEnergy();
        Coins?.Set(Coins.Value);
        Gems?.Set(Gems.Value);
    }

    RollingNumber? CounterOf(Currency currency) => currency switch { Currency.Coins => Coins, Currency.Gems => Gems, _ => Energy };
}
