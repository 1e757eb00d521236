namespace Game;

/// <summary>Several that switch together. Its image is that of the first.</summary>
public sealed class MultipleTwoStateImage : TwoStateImage
{
    public List<TwoStateImage> TwoStateImages = [];

    public override Image? Image => TwoStateImages.FirstOrDefault()?.Image;

    public override void SetState(bool active)
    {
        foreach (var image in TwoStateImages) image.SetState(active);
    }
}
