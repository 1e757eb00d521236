namespace Harness;

public sealed class PassSamples : SampleArea
{
    public override Sample[] Samples =>
    [
    ];
}
