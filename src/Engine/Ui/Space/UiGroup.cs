namespace Engine;

/// <summary>Fades, stills or opens up its whole subtree. Nested groups add up; a disabled one counts for nothing.</summary>
public sealed class UiGroup : Component
{
    /// <summary>Off: nothing reacts, but touches are still swallowed.</summary>
    public bool Interactable = true;

    /// <summary>Off: touches pass through to what lies beneath.</summary>
    public bool TakesTouches = true;

    /// <summary>0 to 1. What cannot be seen still takes touches.</summary>
    [field: Authored]
    public float Alpha { get; set => field = Maths.Clamp01(value); } = 1;

    /// <summary>The product of all groups at and above the object.</summary>
    public static float AlphaOf(SceneObject? target) => target is null ? 1 : (On(target)?.Alpha ?? 1) * AlphaOf(target.Parent);

    public static bool LetsReact(SceneObject? target) => target is null || (On(target)?.Interactable != false && LetsReact(target.Parent));

    internal static bool LetsTouch(SceneObject? target) =>
        target is null || (On(target)?.TakesTouches != false && LetsTouch(target.Parent));

    static UiGroup? On(SceneObject target) => target.Get<UiGroup>() is { Enabled: true } group ? group : null;
}
