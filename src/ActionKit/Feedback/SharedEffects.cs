namespace ActionKit;

/// <summary>Keeps one of each particle effect for the whole scene, made when it is first asked for.</summary>
public sealed class SharedEffects : Component
{
    static SharedEffects? instance;

    readonly Dictionary<string, ParticleEffect> effects = [];

    public static ParticleEffect Of(AssetRef<Template> template)
    {
        if (!instance.IsLive()) instance = Objects.New("SharedEffects").Add<SharedEffects>();
        if (instance.effects.TryGetValue(template.Address, out var effect)) return effect;
        return instance.effects[template.Address] = Objects.Create<ParticleEffect>(Assets.Load(template), instance.Object);
    }

    protected override void OnDestroyed()
    {
        if (instance == this) instance = null;
    }
}
