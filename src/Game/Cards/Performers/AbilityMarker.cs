using ActionKit;

namespace Game;

/// <summary>Says which ability a part of the robot belongs to. A skill's input handler sits beside it.</summary>
public class AbilityMarker : Component
{
    public string AbilityId = "";

    public bool IsAbility(string id) => AbilityId == id;

    /// <summary>The first of that ability among the robot's active parts.</summary>
    public static T On<T>(Character robot, string id) where T : AbilityMarker =>
        robot.AllInChildren<T>().Find(marker => marker.IsAbility(id))
        ?? throw new ContentException($"{robot.Object.Name}: expected a {typeof(T).Name} with the AbilityId \"{id}\".");
}

/// <summary>Names the weapon that a skill's card sets up.</summary>
public sealed class WeaponAbilityMarker : AbilityMarker
{
    public required Weapon Weapon;
}

/// <summary>Names the spawner that a skill's card sets up.</summary>
public sealed class SpawnCharacterMarker : AbilityMarker
{
    public required CharacterSpawner CharacterSpawner;
}
