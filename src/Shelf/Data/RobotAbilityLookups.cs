/*
 * Looks up a robot's ability by slot or by type, and the cards an upgrade costs. Both ability
 * lookups end in Find, which searches the array from GetAbilitiesSafe, so a set of the wrong
 * length is searched as five empty abilities.
 */
namespace Game;

/// <summary>Finds one ability of a robot. A failed lookup logs and gives an empty answer.</summary>
public static class RobotAbilityLookups
{
    extension(RobotAbilitiesConfigs config)
    {
        public RobotAbility GetAbility(RobotNameType robotType, int slotIndex) =>
            config.GetAbilitiesForRobot(robotType).GetAbilityBySlot(slotIndex);

        public int GetCardsToUnlockAbility(int playerLevel) => config.GetUpgradeDataForLevel(playerLevel).CardsToStarUp;
    }

    extension(RobotAbilitiesSet set)
    {
        public static int SlotCount => 5;

        /// <summary>Always one per slot: a set of another length counts as all empty.</summary>
        public RobotAbility[] GetAbilitiesSafe() => set.Abilities.Length == RobotAbilitiesSet.SlotCount
            ? set.Abilities
            : [.. Enumerable.Repeat(RobotAbility.Empty, RobotAbilitiesSet.SlotCount)];

        public RobotAbility GetAbilityBySlot(int slotIndex)
        {
            // Slots count from 1, and the ability's own SlotIndex decides, not its place in the
            // array. A number outside the range logs an error, while a valid slot that no ability
            // claims only logs a warning.
            if (slotIndex >= 1 && slotIndex <= RobotAbilitiesSet.SlotCount)
                return set.Find(ability => ability.SlotIndex == slotIndex, $"for slot {slotIndex}");
            Log.Error($"Invalid slot index: {slotIndex}. Must be 1-{RobotAbilitiesSet.SlotCount}.");
            return RobotAbility.Empty;
        }

        // If several abilities share the type, the first in the array is returned.
        public RobotAbility GetAbilityByType(StarBonusType type) => set.Find(ability => ability.Type == type, $"of type {type}");

        RobotAbility Find(Predicate<RobotAbility> fits, string wanted)
        {
            if (Array.Find(set.GetAbilitiesSafe(), fits) is { } ability) return ability;
            Log.Warning($"Ability {wanted} not found for robot {set.RobotType}");
            return RobotAbility.Empty;
        }
    }
}
