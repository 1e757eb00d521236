namespace Harness;

public sealed class EventSamples : SampleArea
{
    public override Sample[] Samples =>
    [
    ];
}
