/*
 * Turns the news that an effect began, ended or was cleared into visuals borrowed from one pool
 * per effect type. Creation makes a shelf for each configured type; applying takes a visual, notes
 * its parent and hangs it on the character; removing switches it off and hangs it back there. The
 * shelf's Shown map links the two, so a character wears at most one visual of a type.
 */
using ActionKit;

namespace Game;

/// <summary>Shows one pooled visual on a character for each type of effect it has.</summary>
public sealed class EffectsVisualApplier : Script
{
    public StatusEffectVisualConfig Config = new();

    /// <summary>Unset, the pools hang under its own object.</summary>
    public SceneObject? PoolsRoot;

    readonly Dictionary<StatusEffectType, Shelf> shelves = [];

    public void ApplyEffect(Character? character, StatusEffectType type)
    {
        if (!character.IsLive() || !shelves.TryGetValue(type, out var shelf) || shelf.Shown.ContainsKey(character)) return;
        // The pool is made on first need, so a type that never occurs loads no template.
        if ((shelf.Pool ??= MakePool(shelf.Data)).Take() is not { } visual) return;

        shelf.Shown[character] = (visual, visual.Parent);
        // Parent and position come before activation: StatusEffectLook, as it activates, seeks the
        // character above it and shifts itself from this position.
        visual.SetParent(character.Object, keepWorld: false);
        visual.Transform.Position = shelf.Data.GetSpawnOrigin(character.Object);
        visual.Active = true;
    }

    public void RemoveEffect(Character character, StatusEffectType type)
    {
        // The entry goes even if its visual was destroyed, so that the type can be shown on this
        // character again.
        if (!shelves.TryGetValue(type, out var shelf) || !shelf.Shown.Remove(character, out var shown) || !shown.Visual.IsLive()) return;

        shown.Visual.Active = false;
        shown.Visual.SetParent(shown.Home.Live(), keepWorld: false);
    }

    public void ClearEffect(Character character)
    {
        foreach (var type in shelves.Keys) RemoveEffect(character, type);
    }

    protected override void OnCreated()
    {
        foreach (var visual in Config.StatusEffectVisuals) shelves.TryAdd(visual.EffectType, new(visual));
    }

    SimplePool MakePool(StatusEffectVisualData data)
    {
        var template = AssetLoaderService.GetSceneObjectAsset(data.VisualObjectReference);
        var pool = new SimplePool { Builder = template, Size = 0, ShareWaiting = true };
        return Objects.New($"PooledEffect[{data.EffectType}]", PoolsRoot ?? Object).Add(pool);
    }

    /// <summary>The visuals of one type.</summary>
    sealed class Shelf(StatusEffectVisualData data)
    {
        public StatusEffectVisualData Data => data;
        public SimplePool? Pool { get; set; }
        public Dictionary<Character, (SceneObject Visual, SceneObject? Home)> Shown { get; } = [];
    }
}
