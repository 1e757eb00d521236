namespace Engine;

/// <summary>One ring or arc of an aim indicator, which is any object that holds these as its children.</summary>
public sealed class TargetIndicator : Component
{
    /// <summary>A diameter.</summary>
    public float RadialSize = 2;

    /// <summary>The colour of the border; the inside is fainter.</summary>
    public Colour MainColour = Colour.White;

    /// <summary>Hands size and colour to the <see cref="GroundMark"/> beside it.</summary>
    public void Refresh()
    {
        var mark = Object.GetOrAdd<GroundMark>();
        mark.Radius = RadialSize / 2;
        mark.Material.Tint = MainColour;
    }

    protected override void OnCreated() => Refresh();
}
