namespace Content;

/// <summary>Offers: bundles, chains, savings, no advertisements.</summary>
static class OfferPopups
{
    public static PopupList All => new()
    {
    };
}
