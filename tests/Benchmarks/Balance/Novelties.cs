using Game;

namespace Benchmarks;

/// <summary>
/// Remembers what a player has had, to tell what is new to him: a land or its hard mode, another mode, a robot, a star, a set, an evolution.
/// </summary>
sealed class Novelties
{
    readonly HashSet<string> known = [];

    /// <param name="outing">The last battle.</param>
    /// <param name="evolutions">In it.</param>
    public List<string> Find(Outing outing, IEnumerable<string> evolutions) =>
        [.. Owned().Concat(outing.Mode == Mode.Madness ? [$"{outing}"] : []).Concat(evolutions).Where(known.Add)];

    static IEnumerable<string> Owned()
    {
        var lands = ServiceLocator.GetManager<LandsManager>();
        var open = lands.GetLandsData().FindAll(lands.IsLandOpen);
        foreach (var land in open) yield return land.LocationId;
        if (lands.IsMadnessOpen) yield return "madness";
        if (UnlockableEventButton.IsUnlocked(PlayerProfile.GetModelController<LandsModelController>().LandsCount)) yield return "escort";
        for (int mission = 1; mission < PlayerProfile.GetModelController<EscortModeProgressionModelController>().DataCount; mission++)
            yield return $"escort {mission + 1}";

        var robots = ServiceLocator.GetManager<VehicleManager>();
        foreach (var robot in robots.UnlockedRobots)
        {
            yield return $"{robot}";
            for (int star = 1; star <= robots.GetUnlockedAbilityStars(robot); star++) yield return $"{robot} {new string('*', star)}";
        }
        if (ServiceLocator.GetManager<EquipmentManager>().GetEquipmentSetDataByEquipped() is { } set) yield return $"set {set.Id}";
    }
}
