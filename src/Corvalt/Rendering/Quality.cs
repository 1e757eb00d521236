namespace Corvalt;

/// <summary>How much the 3D picture may cost.</summary>
public enum Quality
{
    /// <summary>Cheap on a software renderer, else full.</summary>
    Automatic,
    Cheap,
    Full,
}
