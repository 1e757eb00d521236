namespace Harness;

public sealed class ChestSamples : SampleArea
{
    public override Sample[] Samples =>
    [
    ];
}
