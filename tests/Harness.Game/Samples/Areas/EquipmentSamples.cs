namespace Harness;

public sealed class EquipmentSamples : SampleArea
{
    public override Sample[] Samples =>
    [
    ];
}
