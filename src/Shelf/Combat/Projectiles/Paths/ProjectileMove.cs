namespace Game;

/// <summary>A shot for show: it flies straight, hurts nobody, and bursts on the first solid thing.</summary>
public sealed class ProjectileMove : Script
{
    /// <summary>Units a second.</summary>
    public float Speed;

    /// <summary>Particle effects; either may be empty.</summary>
    public AssetRef<Template> MuzzleTemplate, HitTemplate;

    protected override void OnStarted()
    {
        if (Speed == 0) Log.Info("No Speed");
        Show(MuzzleTemplate, Transform.Position, Quaternion.LookRotation(Transform.Forward));
    }

    protected override void OnFrame(float dt) => Transform.Position += Transform.Forward * (Speed * dt);

    protected override void OnHitBegin(Contact contact)
    {
        if (IsDying) return;
        Speed = 0;
        Show(HitTemplate, contact.Point, Quaternion.FromTo(Vector3.Up, contact.Normal));
        Objects.Destroy(Object);
    }

    static void Show(AssetRef<Template> template, Vector3 position, Quaternion rotation)
    {
        if (!template.IsValid) return;
        var effect = Objects.Create(AssetLoaderService.GetSceneObjectAsset(template), parent: null, position, rotation);
        Objects.Destroy(effect, effect.InChildren<ParticleEffect>()?.Duration ?? 0);
    }
}
