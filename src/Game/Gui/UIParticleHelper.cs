/*
 * Applies a sorting order, a sorting layer and hierarchy scaling to particle effects. On
 * activation, if SetupWhenEnabled is set, or on a direct call, the component treats its own
 * effects with its own fields; the static SetupParticles does the same for any object with given
 * values. Both rely on Configure for each effect.
 */
namespace Game;

/// <summary>Draws the particles of its object in front of all others, and lets them scale with their parents.</summary>
public sealed class UIParticleHelper : Script
{
    public int SortingOrder = 1000;
    public string SortingLayerName = "UI";
    public bool SetupWhenEnabled = true;

    /// <summary>Inactive ones too.</summary>
    public bool IncludeChildren = true;

    /// <summary>
    /// A null target does nothing. A refused layer falls back here too, but the reason is dropped
    /// without a warning.
    /// </summary>
    public static void SetupParticles(SceneObject? target, int sortingOrder, string sortingLayerName)
    {
        foreach (var effect in target?.AllInChildren<ParticleEffect>(inactiveToo: true) ?? []) Configure(effect, sortingOrder, sortingLayerName);
    }

    public void SetupParticlesForUI()
    {
        var effects = IncludeChildren ? AllInChildren<ParticleEffect>(inactiveToo: true) : GetAll<ParticleEffect>();
        foreach (var effect in effects)
            if (Configure(effect, SortingOrder, SortingLayerName) is { } reason)
                Log.Warning($"[UIParticleHelper] Не удалось установить sorting layer '{SortingLayerName}', используется 'Default': {reason}");
        Log.Info($"[UIParticleHelper] Configured {effects.Count} particle effects on {Object.Name}");
    }

    protected override void OnActivated()
    {
        if (SetupWhenEnabled) SetupParticlesForUI();
    }

    /// <summary>Gives the reason if the layer was refused.</summary>
    static string? Configure(ParticleEffect effect, int order, string layer)
    {
        (effect.SortingOrder, effect.ScalesWithHierarchy) = (order, true);
        try
        {
            effect.SortingLayer = layer;
            return null;
        }
        catch (ArgumentException error)
        {
            // The order and scaling were set before the try, so an effect whose layer is refused
            // still keeps them.
            effect.SortingLayer = "Default";
            return error.Message;
        }
    }
}
