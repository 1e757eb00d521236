namespace Screens;

/// <summary>A picture, a few sentences and a way out: why something cannot be done, or how something works.</summary>
static class NoticeDialogs
{
    const float Picture = 230, Glow = 460, Mark = 96, MoreWidth = 440;

    public static SceneObject NotEnoughGems() =>
        NotEnough(PopupType.NotEnoughGemsPopup, new NotEnoughGemsPopup(), "noGems", "icons/gems", Theme.Green);

    public static SceneObject NotEnoughCoins() =>
        NotEnough(PopupType.NotEnoughCoinsPopup, new NotEnoughCoinsPopup(), "noCoins", "icons/coins", Theme.Yellow);

    public static SceneObject NoNetwork() =>
        Refusal(PopupType.NoNetwork, new ErrorNetworkPopup(), "noNetwork", "icons/network", Theme.Cyan);

    public static SceneObject NoAdvertising() =>
        Refusal(PopupType.NoAdvertisingPopup, new NoAdvertisingPopup(), "noAd", "icons/video", Theme.Blue);

    public static SceneObject AboutBattles() =>
        Notice(PopupType.AdventureInfoPopup, new ArcadeinfoPopup(), "battles", Lit("icons/swords", Theme.Orange), Theme.Blue);

    public static SceneObject AboutShield() =>
        Notice(PopupType.ForceShieldPopup, new ForceShieldInfoPopup(), "shield", Lit("icons/shield", Theme.Cyan), Theme.Blue);

    public static SceneObject AboutRuns() =>
        Notice(PopupType.RogueLikePopup, new RogneLikeInfoPopup(), "runs", Lit("icons/card", Theme.Purple), Theme.Blue);

    public static SceneObject AboutNoAds() =>
        Notice(PopupType.RemoveAdsPopup, new RemoveAdsOffer(), "removeAds", Lit("icons/no-ads", Theme.Purple), Theme.Purple);

    static SceneObject NotEnough(PopupType type, NotEnoughPopup script, string name, AssetRef<Sprite> icon, Swatch light) =>
        Refusal(type, script, name, icon, light,
            Ui.Button($"notice.{name}.more", Theme.Green).Named("More").Wide(MoreWidth)
                .Calls<NotEnoughPopup>(popup => popup.OnMoreButtonClicked()).As(out script.MoreButton));

    static SceneObject Refusal(
        PopupType type, NoticePopup script, string name, AssetRef<Sprite> icon, Swatch light, SceneObject? wayOn = null)
    {
        var mark = Ui.Tile(Theme.Red, Mark, Ui.Label("!", Theme.TitleText)).Pinned(Alignment.BottomRight, -Theme.Lift, Theme.Margin);
        return Notice(type, script, name, Lit(icon, light).Holding(mark), Theme.Orange, wayOn).Sounded("sounds/denied");
    }

    /// <param name="name">Its texts are "notice.NAME.title" and "notice.NAME.text".</param>
    /// <param name="wayOn">A second button, beside the one that closes it.</param>
    static SceneObject Notice(PopupType type, NoticePopup script, string name, SceneObject picture, Swatch ribbon, SceneObject? wayOn = null)
    {
        var ok = Ui.Button("notice.ok", Theme.Blue).Named("Ok").Calls<NoticePopup>(popup => popup.OnBackButtonClicked());
        var content = Ui.Column(gap: Theme.Margin,
            picture,
            Ui.Paragraph($"notice.{name}.text", Theme.LabelText).Filling(),
            Ui.Row(wayOn is null ? [ok] : [ok, wayOn]));
        script.TouchBlockerCanClose = true;
        return Ui.Popup(type, $"notice.{name}.title", content, script, ribbon).Focusing(ok.Require<Button>());
    }

    /// <summary>An icon in the glow of its colour.</summary>
    public static SceneObject Lit(AssetRef<Sprite> icon, Swatch light) => Ui.Box("Picture").Sized(Picture).Holding(
        Ui.Image(Lights.Glow).Tinted(light.Top.WithAlpha(0.6f)).Sized(Glow), Ui.Icon(icon, Picture));
}
