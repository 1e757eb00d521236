namespace Game;

/// <summary>One picture of a list of pictures.</summary>
public sealed class ImageElement : Component
{
    public Image Image = null!;

    public void SetSprite(Sprite? sprite) => Image.Sprite = sprite;
}
