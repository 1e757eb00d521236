namespace Engine;

/// <summary>
/// Whom the picture is about. The farther a crowd stands from it, the darker and flatter that is. The one activated last holds.
/// </summary>
public sealed class Protagonist : Component
{
    /// <summary>The distance from which on a crowd is darkest.</summary>
    const float Far = 14;

    static readonly List<Protagonist> running = [];

    /// <summary>None where the picture is about nobody.</summary>
    public static Vector3? Place => running is [.., var current] ? current.Transform.Position : null;

    /// <summary>From 0 to 1: how much the colours of a crowd fade into one dark tone there.</summary>
    public static float DuskAt(Vector3 place)
    {
        if (Place is not { } middle) return 0;
        float away = (place - middle).Flat.Length();
        var air = Atmosphere.Current;
        return air.CrowdDusk * Math.Clamp((away - air.CrowdFront) / (Far - air.CrowdFront), 0, 1);
    }

    protected override void OnActivated() => running.Add(this);
    protected override void OnDeactivated() => running.Remove(this);
}
