namespace Game;

/// <summary>What can lie on the field to be picked up. Saved battles store the numbers.</summary>
public enum PickableItemType
{
    Gold = 0, XP = 1, BigXP = 2, Heal = 3, BigHeal = 4, XpMagnet = 5, Bomb = 6, LevelUp = 7, SpeedFireRateBuff = 8, Gem = 9,
    BigGold = 10, SmallGold = 11, BombKamikaze = 12,
}
