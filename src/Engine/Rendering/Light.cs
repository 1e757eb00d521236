namespace Engine;

/// <summary>A point that lights what is near it. Only the few strongest in view are drawn.</summary>
public sealed class Light : Visual
{
    /// <summary>The colour of the light at intensity 1.</summary>
    public Colour Colour = Colour.White;

    /// <summary>1 doubles the brightness right beside it.</summary>
    public float Intensity = 1;

    /// <summary>The distance at which it has faded to nothing.</summary>
    public float Range = 5;

    public override Bounds Bounds => new(Transform.Position, new(2 * Range));
}
