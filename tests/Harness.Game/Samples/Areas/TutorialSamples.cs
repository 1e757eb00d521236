namespace Harness;

public sealed class TutorialSamples : SampleArea
{
    public override Sample[] Samples =>
    [
    ];
}
