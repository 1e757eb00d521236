using ActionKit;

namespace Game;

/// <summary>What enemies leave behind in the madness of that name: it blows up whoever touches it.</summary>
public sealed class KamikazePickable : PickableItem
{
    /// <summary>From the item down to the pivot of its explosion.</summary>
    public const float ExplosionDepth = 2.4f;

    protected override void Pick(SceneObject picker)
    {
        if (ServiceLocator.GetManager<MadnessManager>().KamikazePooler?.Take() is not { } explosion) return;

        explosion.Transform.Position = Transform.Position - Vector3.Up * ExplosionDepth;
        explosion.Active = true;
    }
}
