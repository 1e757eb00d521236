namespace Harness;

public sealed class TalentSamples : SampleArea
{
    public override Sample[] Samples =>
    [
    ];
}
