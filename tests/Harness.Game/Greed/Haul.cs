using Game;
using static Game.PlayerProfile;
using static Game.ServiceLocator;

namespace Harness;

/// <summary>An amount of each thing that a player can hoard. Keys are those of all chests, cards those of all robots.</summary>
public readonly record struct Haul(long Coins, long Gems, long Energy, long Keys, long Cards, long Items)
{
    public static Haul Owned => new(
        Till.Balance(Currency.Coins), Till.Balance(Currency.Gems), Till.Balance(Currency.Energy),
        Enum.GetValues<ChestType>().Sum(ChestKeys.Of),
        Enum.GetValues<RobotNameType>()[1..].Sum(GetManager<VehicleManager>().GetRobotCardsAmount),
        GetModelController<EquipmentModelController>().GetData().AllEquipmentItems.Count);

    public (string Name, long Amount)[] Amounts =>
        [("coins", Coins), ("gems", Gems), ("energy", Energy), ("keys", Keys), ("cards", Cards), ("items", Items)];

    public static Haul operator +(Haul a, Haul b) => Combine(a, b, (x, y) => x + y);

    /// <summary>What has grown since then; what was spent is not set against it.</summary>
    public Haul GainSince(Haul before) => Combine(this, before, (now, then) => Math.Max(0, now - then));

    public override string ToString() => this == default
        ? "nothing"
        : string.Join(", ", Amounts.Where(of => of.Amount > 0).Select(of => $"{of.Amount} {of.Name}"));

    static Haul Combine(Haul a, Haul b, Func<long, long, long> rule) => new(
        rule(a.Coins, b.Coins), rule(a.Gems, b.Gems), rule(a.Energy, b.Energy),
        rule(a.Keys, b.Keys), rule(a.Cards, b.Cards), rule(a.Items, b.Items));
}
