namespace Game;

/// <summary>Lifts the particle effects of a piece of interface above the canvases below its order, and scales them with it.</summary>
public sealed class UIParticleHelper : Script
{
    const int UsualOrder = 1000;

    public int SortingOrder = UsualOrder;
    public string SortingLayerName = SortingLayers.Ui;
    public bool SetupWhenEnabled = true;

    /// <summary>Also the effects of all descendants, active or not.</summary>
    public bool IncludeChildren = true;

    /// <summary>For any object and all its descendants. An unknown layer silently becomes the default one.</summary>
    public static void SetupParticles(SceneObject? target, int sortingOrder = UsualOrder, string sortingLayerName = SortingLayers.Ui)
    {
        if (!target.IsLive()) return;
        foreach (var effect in target.AllInChildren<ParticleEffect>(inactiveToo: true)) Configure(effect, sortingOrder, sortingLayerName);
    }

    public void SetupParticlesForUI()
    {
        var effects = IncludeChildren ? Object.AllInChildren<ParticleEffect>(inactiveToo: true) : Object.GetAll<ParticleEffect>();
        effects.ForEach(ConfigureRenderer);
        Log.Info($"[UIParticleHelper] {effects.Count} particle renderers configured on {Object.Name}");
    }

    public void ConfigureRenderer(ParticleEffect effect)
    {
        if (Configure(effect, SortingOrder, SortingLayerName) is { } fault)
            Log.Warning($"[UIParticleHelper] The sorting layer '{SortingLayerName}' gives way to 'Default': {fault}");
    }

    protected override void OnActivated()
    {
        if (SetupWhenEnabled) SetupParticlesForUI();
    }

    /// <summary>Gives the reason for which the layer was refused, if it was.</summary>
    static string? Configure(ParticleEffect effect, int order, string layer)
    {
        effect.SortingOrder = order;
        effect.ScalesWithHierarchy = true;
        try
        {
            effect.SortingLayer = layer;
            return null;
        }
        catch (ArgumentException error)
        {
            effect.SortingLayer = SortingLayers.Default;
            return error.Message;
        }
    }
}
