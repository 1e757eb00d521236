namespace ActionKit;

/// <summary>Recolours a mesh or a ground mark, alpha included.</summary>
public sealed class TintFeedback : ChangeFeedback<MaterialVisual, Colour>
{
    protected override Colour Read(MaterialVisual target) => target.Material.Tint;
    protected override void Write(MaterialVisual target, Colour value) => target.Material.Tint = value;
    protected override Colour Between(Colour start, Colour finish, float share) => Colour.Lerp(start, finish, share);
}
