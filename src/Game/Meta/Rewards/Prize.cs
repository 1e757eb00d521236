using Newtonsoft.Json;

namespace Game;

/// <summary>
/// So much of one thing that the player can be given. <see cref="Prizes"/> makes and gives it, a <c>PrizeTile</c> shows it.
/// Files and tables keep their own enumerations; only <see cref="UnseenPrizes"/> stores it.
/// </summary>
public abstract record Prize(int Amount)
{
    /// <summary>One that a table names. Without it, it is shown with the picture of its kind and amount.</summary>
    [JsonIgnore]
    public AssetRef<Sprite> Picture { get; init; }

    /// <summary>That of money and energy, which have a counter.</summary>
    [JsonIgnore]
    public Currency? Currency => this switch
    {
        Coins => Game.Currency.Coins,
        Gems => Game.Currency.Gems,
        Energy => Game.Currency.Energy,
        _ => null,
    };

    public Prize Pictured(AssetRef<Sprite> picture) => this with { Picture = picture };

    public sealed record Coins(int Amount) : Prize(Amount);

    public sealed record Gems(int Amount) : Prize(Amount);

    public sealed record Energy(int Amount) : Prize(Amount);

    public sealed record Trophies(int Amount) : Prize(Amount);

    /// <summary>Free openings of a chest, shown as its key.</summary>
    public sealed record Keys(ChestType Chest, int Amount = 1) : Prize(Amount);

    /// <summary>Chests. Where their feature does not open them at once, they come as keys.</summary>
    public sealed record Chests(ChestType Chest, int Amount = 1) : Prize(Amount);

    /// <summary>Cards of a robot, which stays locked if it was.</summary>
    public sealed record Cards(RobotNameType Name, int Amount) : Prize(Amount);

    /// <summary>The robot itself, together with so many of its cards.</summary>
    public sealed record Robot(RobotNameType Name, int Amount) : Prize(Amount);

    public sealed record Equipment(string Id, int Amount = 1) : Prize(Amount);

    /// <summary>Items that are drawn when they are given, or earlier by <see cref="Prizes.Draw"/>.</summary>
    public sealed record RandomEquipment(RarityType Rarity, int Amount = 1) : Prize(Amount);

    /// <summary>Only shown: its own feature counts or opens it, as with the points of missions.</summary>
    /// <param name="Name">Of its picture among the reward sprites.</param>
    public sealed record Token(string Name, int Amount) : Prize(Amount);
}
