namespace Engine;

/// <summary>Whom the picture is about. The farther a crowd stands from its object, the darker it is. The one activated last holds.</summary>
public sealed class Protagonist : Component
{
    /// <summary>Up to the first distance a crowd keeps its colours, and from the second on it is darkest.</summary>
    const float Near = 6, Far = 14;

    static readonly Colour Darkest = new(0.62f, 0.62f, 0.74f);
    static readonly List<Protagonist> running = [];

    /// <summary>What the colours of a crowd are multiplied by, there.</summary>
    public static Colour ShadeAt(Vector3 place)
    {
        if (running is not [.., var current]) return Colour.White;
        float away = (place - current.Transform.Position).Flat.Length();
        return Colour.Lerp(Colour.White, Darkest, Math.Clamp((away - Near) / (Far - Near), 0, 1));
    }

    protected override void OnActivated() => running.Add(this);
    protected override void OnDeactivated() => running.Remove(this);
}
