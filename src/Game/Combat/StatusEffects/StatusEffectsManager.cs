using ActionKit;

namespace Game;

/// <summary>The one way to put a status effect on a character, and to ask for one.</summary>
public sealed class StatusEffectsManager : Script
{
    public StatusEffectsConfig Config = new();
    public StatusEffectUpdater? Updater;
    public EffectsVisualApplier? VisualApplier;

    /// <summary>Whether an effect of that type does nothing to the character.</summary>
    public Func<Character, StatusEffectType, bool> IsImmune = (_, _) => false;

    /// <summary>Does nothing to the immune, nor with a type that the configuration does not know.</summary>
    public void ApplyEffect(Character? target, StatusEffectData data, SceneObject? source)
    {
        if (!target.IsLive() || IsImmune(target, data.EffectType)) return;
        if (data.EffectType == StatusEffectType.Freeze) Updater?.ApplyFreeze(target, data.Duration);
        else if (Config.Find(data.EffectType) is { } description) Updater?.ApplyEffect(target, description, data, source);
    }

    public bool HasEffect(Character character, StatusEffectType type) => Updater?.HasEffect(character, type) == true;

    protected override void OnActivated()
    {
        if (Updater is null || VisualApplier is null) return;
        Updater.OnStatusEffectAdded.Add(VisualApplier.ApplyEffect);
        Updater.OnStatusEffectRemoved.Add(VisualApplier.RemoveEffect);
        Updater.OnStatusEffectsCleared.Add(VisualApplier.ClearEffect);
    }

    protected override void OnDeactivated()
    {
        if (Updater is null || VisualApplier is null) return;
        Updater.OnStatusEffectAdded.Remove(VisualApplier.ApplyEffect);
        Updater.OnStatusEffectRemoved.Remove(VisualApplier.RemoveEffect);
        Updater.OnStatusEffectsCleared.Remove(VisualApplier.ClearEffect);
    }
}
