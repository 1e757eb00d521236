using static Game.ServiceLocator;

namespace Game;

/// <summary>An item that was drawn. It has no id when its slot holds nothing of the rarity.</summary>
public readonly record struct DrawnItem(string? Id, AssetRef<Sprite> Icon, EquipmentType Slot);

/// <summary>One reward with everything about it drawn: what a card shows, and what the player gets for it.</summary>
public sealed record RewardCard(OfferedReward Type, int Count)
{
    /// <summary>Whose cards they are.</summary>
    public RobotNameType? Robot { get; init; }

    public DrawnItem? Equipment { get; init; }
    public AssetRef<Sprite> Picture { get; init; }

    public static RewardCard Of(Prize prize)
    {
        switch (prize)
        {
            case Prize.Cards { Name: var robot }:
                var vehicles = GetManager<VehicleManager>();
                return new(Prizes.CardsOf(vehicles.GetRarity(robot)), prize.Amount)
                {
                    Robot = robot, Picture = vehicles.GetRobotSpriteReference(robot),
                };
            case Prize.Equipment { Id: var id }:
                var item = GetManager<EquipmentManager>().GetEquipmentById(id);
                return new(Prizes.ItemsOf(item.Rarity), prize.Amount)
                {
                    Equipment = new(id, item.IconReference, item.Type), Picture = item.IconReference,
                };
            case Prize.Coins: return new(OfferedReward.Coins, prize.Amount);
            case Prize.Gems: return new(OfferedReward.Gems, prize.Amount);
            default: throw new ArgumentException($"No card shows {prize}.");
        }
    }

    public void Give()
    {
        if (Type is OfferedReward.Coins or OfferedReward.Gems)
            Prizes.Give(Prizes.Of(Type, Count), nameof(ChestRewardManager), AccrualType.Bought);
        if (Equipment is { Id: { } id }) Prizes.Give(new Prize.Equipment(id, Count));
        if (Robot is { } robot) Prizes.Give(new Prize.Cards(robot, Count));
    }
}
