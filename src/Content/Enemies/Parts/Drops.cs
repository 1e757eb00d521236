using Game;
using static Game.PickableItemType;

namespace Content;

/// <summary>What enemies leave, by their part in a fight. Each chance is in a hundred.</summary>
public static class Drops
{
    /// <summary>Thousands die in one battle, so anything but a crystal must be rare.</summary>
    public static CharacterDropData[] Fodder => [new(XP, 100), new(Heal, 0.1f), new(XpMagnet, 0.35f), new(Bomb, 0.04f)];

    /// <summary>One that comes in handfuls and must be sought out.</summary>
    public static CharacterDropData[] Specialist => [new(XP, 100), new(Heal, 2), new(XpMagnet, 3), new(Bomb, 1)];

    public static CharacterDropData[] Giant => [new(BigXP, 100), new(Heal, 4), new(XpMagnet, 6)];

    public static CharacterDropData[] Champion => [new(BigXP, 100), new(Heal, 50), new(XpMagnet, 100), new(LevelUp, 35)];
}
