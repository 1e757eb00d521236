namespace Content;

/// <summary>What teaches and explains.</summary>
static class TutorialPopups
{
    public static PopupList All => new()
    {
    };
}
