/*
 * Builds the event buttons on the left and the offer buttons on the right of the lobby. Plain
 * makes the bare button and decides whether it shows, Button adds a press action and a badge, and
 * Group arranges the results by window shape. The badges and some buttons are written into the
 * LobbyScreen passed in, so its Badges must already be set. EventButton goes its own way, leaving
 * its press to UnlockableEventButton.
 */
using Game;

namespace Content;

/// <summary>
/// The small buttons beside the robot: two columns in a tall window, two rows in a wide one.
/// A button shows only when its popup exists.
/// </summary>
static class LobbySides
{
    /// <summary>Below the profile, which in a tall window stands below the counters.</summary>
    const float TallTop = LobbyBars.TopHeight + 210, WideTop = 220;

    /// <summary>
    /// A caption is 32 wider than its button, 16 on each side. Two neighbours thus use 32 of the 50
    /// between them, which leaves 18.
    /// </summary>
    const float ButtonSize = 108, CaptionWidth = 140;

    /// <summary>Between two buttons; their captions reach into it.</summary>
    static readonly Vector2 Spacing = new(50, 36);

    /// <summary>
    /// Each badge goes into a field of lobby.Badges, except for the event button, which has none.
    /// </summary>
    public static SceneObject Events(LobbyScreen lobby) => Group(Alignment.TopLeft, Theme.Margin,
        Button(PopupType.QuestPopup, "missions", "flag", Theme.Blue, l => l.OnQuestButtonPressed(), out lobby.Badges.MissionPopupIndicator)
            .LockedUntil(FeatureTutorialType.Missions, new(0, 18), scale: 0.7f),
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

    /// <summary>
    /// Discarded badges are still created, but nothing here keeps hold of them. The treasure badge
    /// is stored on the screen itself instead of in Badges.
    /// </summary>
    public static SceneObject Offers(LobbyScreen lobby) => Group(Alignment.TopRight, -Theme.Margin,
        Button(PopupType.SpecialOfferPopup, "offer", "robot", Theme.Purple, l => l.OnChainOfferButtonPressed(), out _)
            .As(out lobby.CheinButton).Having(out lobby.CheinButtonRobotImage, "Icon"),
        Button(PopupType.AdsCheinForChestPopup, "megaChest", "chest", Theme.Orange, l => l.OnAdsCheinClicked(),
            out lobby.Badges.MegachestAlarm).As(out lobby.MegaChest),
        Button(PopupType.PiggyBankOfferPopup, "piggy", "piggy", Theme.Purple, l => l.OnPiggyBankButtonPressed(),
            out lobby.Badges.PiggyBankAlarm),
        Button(PopupType.TreasureGemsOfferPopup, "treasure", "gem-crate", Theme.Cyan, l => l.OnTreasureGemsOfferButtonPressed(),
            out lobby.TreasureGemsAlarm).As(out lobby.TreasureGemsOfferButton),
        Button(PopupType.LotteryPopup, "lottery", "target", Theme.Green, l => l.OnLotteryButtonPressed(), out _),
        Button(PopupType.NoAdsOfferPopup, "noAds", "no-ads", Theme.Slate, l => l.AdsOfferButton(), out _).As(out lobby.AdsButton));

    /// <summary>
    /// The sign of x must suit the corner: positive from the left, negative from the right. The
    /// width has room for a full row, such as 7 * 158 = 1106 for the events; in a single column the
    /// grid's alignment keeps the buttons at the corner.
    /// </summary>
    static SceneObject Group(Alignment corner, float x, params SceneObject[] buttons)
    {
        // Counts inactive buttons too, so hidden ones widen the box and the column limit.
        int count = buttons.Length;
        var grid = new Grid { CellSize = new(ButtonSize, ButtonSize + Theme.Lift), Spacing = Spacing, Alignment = corner };
        return Ui.Box("SideButtons").Wide(count * (ButtonSize + Spacing.X)).With(grid).Holding(buttons).ByShape((group, wide) =>
        {
            group.Require<Grid>().Columns = wide ? count : 1;
            group.Anchored(corner, x, wide ? -WideTop : -TallTop);
        });
    }

    /// <summary>
    /// The badge is made as a child of the button and handed back, so that the caller chooses which
    /// field holds it.
    /// </summary>
    static SceneObject Button(
        PopupType popup, string name, string icon, Swatch swatch, Action<LobbyScreen> press, out NewItemsIndicator badge) =>
        Plain(popup, name, icon, swatch).Calls(press).Holding(Ui.Indicator().As(out badge));

    /// <summary>
    /// The button and its icon have to be captured before the two components that refer to them are
    /// created. The icon is white when active and slate when not.
    /// </summary>
    static SceneObject EventButton() => Plain(PopupType.EventPopup, "events", "rocket", Theme.Red)
        .As(out Button button).Having(out Image icon, "Icon")
        .With(new TwoStateColorImage { Image = icon, ActiveColor = Colour.White, InactiveColor = Theme.Slate.Bottom })
        .As(out TwoStateColorImage look).With(new UnlockableEventButton { EventButton = button, TwoStateColorEventButtonImage = look });

    /// <summary>
    /// The short names are completed here: "missions" and "flag" become the term "lobby.missions"
    /// and the sprite "icons/flag".
    /// </summary>
    static SceneObject Plain(PopupType popup, string name, string icon, Swatch swatch)
    {
        var button = Ui.IconButton($"icons/{icon}", swatch, ButtonSize, $"lobby.{name}").Sounding(default);
        // Wider than the button itself, so that longer captions fit; the label exists because a
        // caption term was passed.
        button.InChildren<Label>()!.Object.Wide(CaptionWidth);
        // Asked once, while building: a popup that becomes known later does not bring its button
        // back.
        button.Active = GamePopups.Has(popup);
        return button;
    }
}
