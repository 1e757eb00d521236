namespace Harness;

public sealed class ShopSamples : SampleArea
{
    public override Sample[] Samples =>
    [
    ];
}
