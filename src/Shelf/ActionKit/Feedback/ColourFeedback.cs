namespace ActionKit;

/// <summary>Recolours an image or a label, alpha included.</summary>
public sealed class ColourFeedback : ChangeFeedback<Graphic, Colour>
{
    protected override Colour Read(Graphic target) => target.Colour;
    protected override void Write(Graphic target, Colour value) => target.Colour = value;
    protected override Colour Between(Colour start, Colour finish, float share) => Colour.Lerp(start, finish, share);
}
