namespace Harness;

public sealed class OfferSamples : SampleArea
{
    public override Sample[] Samples =>
    [
        .. ChainSamples.All,
    ];
}
