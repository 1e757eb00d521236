/*
 * Walks two enumerations and demands for each value the table rows that a battle looks up by it,
 * so that a value added without its rows fails here instead of being missed in play.
 */
using Game;

namespace Content.Tests;

/// <summary>What a battle looks up by the value of an enumeration, and misses without a word.</summary>
public sealed class BattleRules : Rules
{
    public void Each_status_effect_has_its_beat_and_its_look()
    {
        var beats = Table<StatusEffectsConfig>("status-effects");
        var looks = Table<StatusEffectVisualConfig>("status-effect-visuals");
        foreach (var effect in Enum.GetValues<StatusEffectType>().Except([StatusEffectType.None]))
        {
            // Freeze may do without a beat, but the next check still wants a look for it.
            beats.Must(t => t.Find(effect) is not null || effect == StatusEffectType.Freeze, $"a row for {effect}");
            looks.Must(t => t.StatusEffectVisuals.Exists(look => look.EffectType == effect), $"a row for {effect}");
        }
    }

    public void Each_modifier_of_madness_has_its_row_and_a_land()
    {
        var rows = Table<MadnessConfig>(GameTables.Madness);
        var lands = Table<LocationsConfig>(GameTables.Locations);
        foreach (var modifier in Enum.GetValues<MadnessModifier>())
        {
            rows.Must(t => t.Modifiers.Exists(row => row.Type == modifier), $"a row for {modifier}");
            // A land without a list of madness counts as not having the modifier.
            lands.Must(t => t.Locations.Exists(land => land.AvailableMadness?.Contains(modifier) == true), $"a land with {modifier}");
        }
    }
}
