using Game;

namespace Benchmarks;

/// <summary>
/// Remembers what a player has had, to tell what is new to him: a land or its hard mode, another mode, a robot, a star of the one that
/// fights, a set or gear of a higher rarity, an evolution, a talent, a step of the trophy road.
/// </summary>
sealed class Novelties
{
    readonly HashSet<string> known = [];

    /// <param name="outing">Where the last battle was.</param>
    public List<string> Find(Outing outing, Attempt battle) =>
        [.. Owned(battle.Robot).Concat(outing.Mode == Mode.Madness ? [$"{outing}"] : []).Concat(battle.Evolutions).Where(known.Add)];

    static IEnumerable<string> Owned(RobotNameType fighter)
    {
        var lands = ServiceLocator.GetManager<LandsManager>();
        var open = lands.All.FindAll(lands.IsLandOpen);
        foreach (var land in open) yield return land.LocationId;
        if (lands.IsMadnessOpen) yield return "madness";
        if (UnlockableEventButton.IsUnlocked(PlayerProfile.GetModelController<LandsModelController>().LandsCount)) yield return "escort";
        for (int mission = 1; mission < PlayerProfile.GetModelController<EscortModeProgressionModelController>().DataCount; mission++)
            yield return $"escort {mission + 1}";

        var robots = ServiceLocator.GetManager<VehicleManager>();
        foreach (var robot in robots.UnlockedRobots) yield return $"{robot}";
        for (int star = 1; star <= robots.GetUnlockedAbilityStars(fighter); star++) yield return $"{fighter} {new string('*', star)}";

        var gear = ServiceLocator.GetManager<EquipmentManager>();
        if (gear.GetEquipment().EquipedItems is [_, ..] worn) yield return $"{worn.Max(item => gear.GetEquipmentById(item.Id).Rarity)} gear";
        if (gear.GetEquipmentSetDataByEquipped() is { } set) yield return $"set {set.Id}";
        var talents = ServiceLocator.GetManager<TalentsManager>();
        foreach (var talent in Enum.GetValues<TalentType>())
            if (talents.GetTalentLevel(talent) > 0) yield return $"{talent}";
        yield return $"step {ServiceLocator.GetManager<TrophyManager>().GetStanding().Level}";
    }
}
