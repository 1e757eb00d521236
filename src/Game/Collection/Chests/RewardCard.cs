using static Game.ServiceLocator;

namespace Game;

/// <summary>An item that was drawn. It has no id when its slot holds nothing of the rarity.</summary>
/// <param name="Robot">Only shown with it: any robot can wear any item.</param>
public readonly record struct EquipmentDetails(string? Id, AssetRef<Sprite> Icon, RobotNameType Robot, EquipmentType Slot);

/// <summary>One reward with everything about it drawn: what a card shows, and what the player gets for it.</summary>
public sealed record RewardCard(RewardType Type, int Count)
{
    /// <summary>Whose cards they are.</summary>
    public RobotNameType? Robot { get; init; }

    public EquipmentDetails? Equipment { get; init; }
    public AssetRef<Sprite> Picture { get; init; }

    public void Give()
    {
        GetManager<ChestRewardManager>().ApplyReward(Type, Count);
        if (Equipment is { Id: { } id }) Prizes.Give(new Prize.Equipment(id, Count));
        if (Robot is { } robot) Prizes.Give(new Prize.Cards(robot, Count));
    }
}
