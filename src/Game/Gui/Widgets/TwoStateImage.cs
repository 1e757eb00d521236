/*
 * SetState writes a single property of the picture, its sprite or its colour depending on the
 * subclass, and leaves the rest as it was. Without an Image the call does nothing.
 */
namespace Game;

/// <summary>A picture with one look for on and one for off.</summary>
public abstract class TwoStateImage : Component
{
    [field: Authored]
    public virtual Image? Image { get; init; }

    public abstract void SetState(bool active);
}

public sealed class TwoStateSpriteImage : TwoStateImage
{
    public Sprite? ActiveSprite, InactiveSprite;

    public override void SetState(bool active) => Image?.Sprite = active ? ActiveSprite : InactiveSprite;
}

public sealed class TwoStateColorImage : TwoStateImage
{
    public Colour ActiveColor, InactiveColor;

    public override void SetState(bool active) => Image?.Colour = active ? ActiveColor : InactiveColor;
}
