namespace Content;

/// <summary>Passes and other long tracks of rewards.</summary>
static class PassPopups
{
    public static PopupList All => new()
    {
    };
}
