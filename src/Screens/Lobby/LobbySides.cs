/*
 * Builds the lobby's two groups of small buttons, events at the top left and offers at the top
 * right. Events and Offers make each button from Plain, by way of Button or EventButton, and Group
 * sets them out in a grid that follows the shape of the window. On the way they write buttons,
 * images and badges into the given lobby, whose fields hold them only after these calls.
 */
namespace Screens;

/// <summary>The small buttons beside the robot: two columns in a tall window, two rows in a wide one.</summary>
static class LobbySides
{
    /// <summary>Below the profile, which in a tall window stands below the counters.</summary>
    const float TallTop = LobbyBars.TopHeight + 210, WideTop = 220;

    /// <summary>
    /// A caption is wider than its button: side by side, buttons repeat every 108 + 50 = 158, which
    /// leaves 18 between two captions.
    /// </summary>
    const float ButtonSize = 108, CaptionWidth = 140;

    /// <summary>Between two buttons; their captions reach into it.</summary>
    static readonly Vector2 Spacing = new(50, 36);

    /// <summary>
    /// The order here is the order in the grid. The badges go into lobby.Badges, which must exist
    /// by then.
    /// </summary>
    public static SceneObject Events(LobbyScreen lobby) => Group(Alignment.TopLeft, Theme.Margin,
        Button("missions", "flag", Theme.Blue, l => l.OnQuestButtonPressed(), out lobby.Badges.MissionPopupIndicator)
            .LockedUntil(FeatureTutorialType.Missions, new(0, 18), scale: 0.8f),
        Button("calendar", "gift", Theme.Green, l => l.OnRewardsButtonPressed(), out lobby.Badges.MonthRewardIndicator),
        Button("sevenDays", "star", Theme.Purple, l => l.OnSevenDaysButtonPressed(),
            out lobby.Badges.SevenDaysAlarm).As(out lobby.SevenDaysButton),
        Button("pass", "trophy", Theme.Orange, l => l.OnIslandPassButtonPressed(), out lobby.Badges.IslandPassIndicator),
        Button("patrol", "clock", Theme.Cyan, l => l.OnAutoModeButtonPressed(), out lobby.Badges.AutoModeAlarm),
        Button("collection", "skull", Theme.Slate, l => l.OnCollectionButtonPressed(), out lobby.Badges.CollectionIndicator),
        EventButton(lobby));

    /// <summary>
    /// Where the badge is discarded, the button still holds one, but the lobby keeps no reference
    /// to it.
    /// </summary>
    public static SceneObject Offers(LobbyScreen lobby) => Group(Alignment.TopRight, -Theme.Margin,
        Button("offer", "robot", Theme.Purple, l => l.OnChainOfferButtonPressed(), out _)
            .As(out lobby.CheinButton).Having(out lobby.CheinButtonRobotImage, "Icon"),
        Button("megaChest", "chest", Theme.Orange, l => l.OnAdsCheinClicked(),
            out lobby.Badges.MegachestAlarm).As(out lobby.MegaChest),
        Button("piggy", "piggy", Theme.Purple, l => l.OnPiggyBankButtonPressed(), out lobby.Badges.PiggyBankAlarm),
        Button("treasure", "gem-crate", Theme.Cyan, l => l.OnTreasureGemsOfferButtonPressed(),
            out lobby.TreasureGemsAlarm).As(out lobby.TreasureGemsOfferButton),
        Button("lottery", "target", Theme.Green, l => l.OnLotteryButtonPressed(), out _),
        Button("ads", "no-ads", Theme.Slate, l => l.AdsOfferButton(), out _).As(out lobby.AdsButton));

    /// <summary>
    /// The sign of x follows the corner: positive moves the group in from the left edge, negative
    /// from the right.
    /// </summary>
    static SceneObject Group(Alignment corner, float x, params SceneObject[] buttons)
    {
        int count = buttons.Length;
        var grid = new Grid { CellSize = new(ButtonSize, ButtonSize + Theme.Lift), Spacing = Spacing, Alignment = corner };
        // Wide enough for all in one row: seven buttons take 7 * 158 = 1106.
        return Ui.Box("SideButtons").Wide(count * (ButtonSize + Spacing.X)).With(grid).Holding(buttons).ByShape((group, wide) =>
        {
            // As many columns as buttons make a single row; one column stacks them.
            group.Require<Grid>().Columns = wide ? count : 1;
            group.Anchored(corner, x, wide ? -WideTop : -TallTop);
        });
    }

    /// <summary>
    /// Returns the button and not the badge, so an As that follows in the caller takes the button.
    /// </summary>
    static SceneObject Button(string name, string icon, Swatch swatch, Action<LobbyScreen> press, out NewItemsIndicator badge) =>
        Plain(name, icon, swatch).Calls(press).Holding(Ui.Indicator().As(out badge));

    /// <summary>Locked, it looks like the features that wait for the player's level.</summary>
    static SceneObject EventButton(LobbyScreen lobby)
    {
        // Gets no press here, unlike the others; its Button is handed to UnlockableEventButton
        // below.
        var button = Plain("events", "rocket", Theme.Red).Having(out Image face, "Face").Having(out Image icon, "Icon")
            .Holding(Ui.Indicator().As(out lobby.Badges.EventsAlarm));
        // Face and icon change together: locked, the plate turns slate and the rocket becomes a
        // lock.
        var look = new MultipleTwoStateImage
        {
            TwoStateImages =
            [
                Look(face, Plates.Face(Theme.Slate, Ui.IconButtonRadius(ButtonSize))),
                Look(icon, Assets.Load<Sprite>("icons/lock")),
            ],
        };
        // The same look is attached to the button and given to UnlockableEventButton, so both work
        // on one object.
        return button.With(look)
            .With(new UnlockableEventButton { EventButton = button.Require<Button>(), TwoStateColorEventButtonImage = look });

        // Takes the image's present sprite as the active one, so it must run before anything swaps
        // that picture.
        TwoStateSpriteImage Look(Image image, Sprite locked) =>
            button.Add(new TwoStateSpriteImage { Image = image, ActiveSprite = image.Sprite, InactiveSprite = locked });
    }

    /// <summary>
    /// The name makes the key and the icon picks the picture: "missions" with "flag" gives
    /// lobby.missions and icons/flag.
    /// </summary>
    static SceneObject Plain(string name, string icon, Swatch swatch)
    {
        var button = Ui.IconButton($"icons/{icon}", swatch, ButtonSize, $"lobby.{name}").Sounding(default);
        // Relies on the icon button having a Label among its children; without one this would
        // throw.
        button.InChildren<Label>()!.Object.Wide(CaptionWidth);
        return button;
    }
}
