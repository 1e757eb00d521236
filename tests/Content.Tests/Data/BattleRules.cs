using Game;

namespace Content.Tests;

/// <summary>What a battle looks up by the value of an enumeration, and misses without a word.</summary>
public sealed class BattleRules : Rules
{
    public void Each_status_effect_has_its_beat_its_look_and_its_picture()
    {
        StatusEffectType[] all = [.. Enum.GetValues<StatusEffectType>().Except([StatusEffectType.None])];
        Table<StatusEffectsConfig>("status-effects")
            .Must(t => Exactly(t.Effects.Select(effect => effect.StatusEffectType), all.Except([StatusEffectType.Freeze])));
        Table<StatusEffectVisualConfig>("status-effect-visuals")
            .Must(t => Exactly(t.StatusEffectVisuals.Select(effect => effect.EffectType), all));
        Table<SpritesContainer>(GameTables.Sprites)
            .Must(t => Exactly(t.StatusEffectTypeSprites.Keys, all.Select(effect => $"{effect}")));
    }

    public void Each_modifier_of_madness_has_its_row() => Table<MadnessConfig>(GameTables.Madness)
        .Must(t => Exactly(t.Modifiers.Select(modifier => modifier.Type), Enum.GetValues<MadnessModifier>()));
}
