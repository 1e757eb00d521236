using Game;

namespace Content;

/// <summary>Heads what is had for an advertisement. Whoever owns no-ads has it as a gift.</summary>
public sealed class AdTitle : Script
{
    const string GiftTerm = "price.gift";

    protected override void OnActivated() => OnFrame(0);

    protected override void OnFrame(float dt)
    {
        var title = Require<TranslatedText>();
        string term = AdErrand.Ads.HasAds() ? PriceButton.StationTerm : GiftTerm;
        if (title.Term != term) title.Term = term;
    }
}
