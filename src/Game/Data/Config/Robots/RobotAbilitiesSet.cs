namespace Game;

/// <summary>One robot's abilities: its own skill in slot 1, and a passive one for each star.</summary>
[Shared]
public sealed record RobotAbilitiesSet(RobotNameType RobotType, RobotAbility[] Abilities)
{
    public const int SlotCount = 5;

    /// <summary>Always one per slot: a set of another length counts as all empty.</summary>
    public RobotAbility[] GetAbilitiesSafe() =>
        Abilities.Length == SlotCount ? Abilities : [.. Enumerable.Repeat(RobotAbility.Empty, SlotCount)];

    public RobotAbility GetAbilityBySlot(int slotIndex)
    {
        if (slotIndex is >= 1 and <= SlotCount) return Find(ability => ability.SlotIndex == slotIndex, $"for slot {slotIndex}");
        Log.Error($"Invalid slot index: {slotIndex}. Must be 1-{SlotCount}.");
        return RobotAbility.Empty;
    }

    public RobotAbility GetAbilityByType(AbilityType type) => Find(ability => ability.Type == type, $"of type {type}");

    RobotAbility Find(Predicate<RobotAbility> fits, string wanted)
    {
        if (Array.Find(GetAbilitiesSafe(), fits) is { } ability) return ability;
        Log.Warning($"Ability {wanted} not found for robot {RobotType}");
        return RobotAbility.Empty;
    }
}
