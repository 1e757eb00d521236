namespace Corvalt;

/// <summary>The stencil's bits: what the picture shows somewhere, for the passes that come later.</summary>
[Flags]
enum Area
{
    /// <summary>A figure whose contour is being drawn.</summary>
    Figure = 1,
    /// <summary>Any warning.</summary>
    Any = 2,
    /// <summary>The inside of a warning whose blow is nearest.</summary>
    Foremost = 4,
    /// <summary>A crowd that has the tint of the warning under it.</summary>
    Tinted = 8,

    /// <summary>No edge of a warning is drawn here.</summary>
    Edgeless = Any | Foremost,
    All = 0xFF,
}
