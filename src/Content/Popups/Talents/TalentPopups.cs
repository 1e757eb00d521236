namespace Content;

/// <summary>The talent tree and its offers.</summary>
static class TalentPopups
{
    public static PopupList All => new()
    {
    };
}
