using Game;

namespace Content;

/// <summary>The two columns of small buttons beside the robot. A button shows only when its popup exists.</summary>
static class LobbySides
{
    /// <summary>Below the profile.</summary>
    const float Top = LobbyBars.TopHeight + 210;

    public static SceneObject Events(LobbyScreen lobby) => Column(Alignment.TopLeft, Theme.Margin,
        Button(PopupType.QuestPopup, "missions", "flag", Theme.Blue, l => l.OnQuestButtonPressed(), out lobby.Badges.MissionPopupIndicator),
        Button(PopupType.RewardMonthPopup, "calendar", "gift", Theme.Green, l => l.OnRewardsButtonPressed(),
            out lobby.Badges.MonthRewardIndicator),
        Button(PopupType.SevenDaysMainPopup, "sevenDays", "star", Theme.Purple, l => l.OnSevenDaysButtonPressed(),
            out lobby.Badges.SevenDaysAlarm).As(out lobby.SevenDaysButton),
        Button(PopupType.IslandPassPopup, "pass", "trophy", Theme.Orange, l => l.OnIslandPassButtonPressed(),
            out lobby.Badges.IslandPassIndicator),
        Button(PopupType.AutoModePopup, "patrol", "clock", Theme.Cyan, l => l.OnAutoModeButtonPressed(), out lobby.Badges.AutoModeAlarm),
        Button(PopupType.CollectionPopup, "collection", "skull", Theme.Slate, l => l.OnCollectionButtonPressed(),
            out lobby.Badges.CollectionIndicator),
        EventButton());

    public static SceneObject Offers(LobbyScreen lobby) => Column(Alignment.TopRight, -Theme.Margin,
        Button(PopupType.SpecialOfferPopup, "offer", "robot", Theme.Purple, l => l.OnChainOfferButtonPressed(), out _)
            .As(out lobby.CheinButton).Having(out lobby.CheinButtonRobotImage, "Icon"),
        Button(PopupType.AdsCheinForChestPopup, "megaChest", "chest", Theme.Orange, l => l.OnAdsCheinClicked(),
            out lobby.Badges.MegachestAlarm).As(out lobby.MegaChest),
        Button(PopupType.PiggyBankOfferPopup, "piggy", "coin-sack", Theme.Red, l => l.OnPiggyBankButtonPressed(),
            out lobby.Badges.PiggyBankAlarm),
        Button(PopupType.TreasureGemsOfferPopup, "treasure", "gem-crate", Theme.Cyan, l => l.OnTreasureGemsOfferButtonPressed(),
            out lobby.TreasureGemsAlarm).As(out lobby.TreasureGemsOfferButton),
        Button(PopupType.LotteryPopup, "lottery", "target", Theme.Green, l => l.OnLotteryButtonPressed(), out _),
        Button(PopupType.NoAdsOfferPopup, "noAds", "video", Theme.Slate, l => l.AdsOfferButton(), out _).As(out lobby.AdsButton));

    static SceneObject Column(Alignment corner, float x, params SceneObject[] buttons) =>
        Ui.Column(gap: Theme.Margin, buttons).Anchored(corner, x, -Top);

    static SceneObject Button(
        PopupType popup, string name, string icon, Swatch swatch, Action<LobbyScreen> press, out NewItemsIndicator badge) =>
        Plain(popup, name, icon, swatch).Calls(press).Holding(Ui.Indicator().As(out badge));

    static SceneObject EventButton() => Plain(PopupType.EventPopup, "events", "rocket", Theme.Red)
        .As(out Button button).Having(out Image icon, "Icon")
        .With(new TwoStateColorImage { Image = icon, ActiveColor = Colour.White, InactiveColor = Theme.Slate.Bottom })
        .As(out TwoStateColorImage look).With(new UnlockableEventButton { EventButton = button, TwoStateColorEventButtonImage = look });

    static SceneObject Plain(PopupType popup, string name, string icon, Swatch swatch)
    {
        var button = Ui.IconButton($"icons/{icon}", swatch, captionTerm: $"lobby.{name}").Sounding(default);
        button.Active = GamePopups.Has(popup);
        return button;
    }
}
