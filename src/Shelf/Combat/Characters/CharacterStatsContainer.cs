using ActionKit;

namespace Game;

public enum StatsName { MovementSpeed = 0, Health = 1, Damage = 2, FireRate = 3 }

/// <summary>A character's health and the values of some of its abilities, read and written by name.</summary>
public sealed class CharacterStatsContainer : Script
{
    public Character? Character;
    public CharacterAbility[] Abilities = [];

    readonly Dictionary<StatsName, (float Value, List<StatsProvider> Providers)> stats = [];

    /// <summary>0 for a name that it does not list.</summary>
    public float GetValue(StatsName name) => stats.GetValueOrDefault(name).Value;

    /// <summary>Ignores a name that it does not list.</summary>
    public void SetValue(StatsName name, float value)
    {
        if (!stats.TryGetValue(name, out var stat)) return;

        stats[name] = stat with { Value = value };
        foreach (var provider in stat.Providers) provider.TrySetValue(name, value);
    }

    protected override void OnCreated()
    {
        Component?[] parts = [Character?.Health, .. Abilities];
        foreach (var provider in parts.Select(StatsProvider.Of).OfType<StatsProvider>())
        {
            foreach (var (name, value) in provider.GetStats())
            {
                stats.TryAdd(name, (value, []));
                stats[name].Providers.Add(provider);
            }
        }
    }
}
