/*
 * Builds the lobby overlay and fills two objects on the way: LobbyScreen with its badges, and
 * NextStep with the robot's name, the land and the hints. Each helper takes the object it fills as
 * a parameter and assigns its members through out arguments. Build attaches both to the page after
 * the helpers have run, and finally picks the battle button as first focus.
 */
using Game;

namespace Content;

/// <summary>What lies over the garage: the player and their wealth above, the robot's name and the way into battle below.</summary>
static class LobbyPage
{
    /// <summary>
    /// Also the width of the profile, so the top and bottom cards line up.
    /// </summary>
    const float BattleWidth = 800, BattleHeight = 216;

    public static SceneObject Build()
    {
        // Badges must be created here, because Profile and LobbySides write into its fields.
        var (lobby, next) = (new LobbyScreen { Badges = new(), ScreenY = 0.51f }, new NextStep());
        var middle = Ui.Phone(
            Profile(lobby.Badges).Anchored(Alignment.Top, y: -LobbyBars.TopHeight - 36),
            Robot(next).Sized(640, 160).Anchored(Alignment.Top, y: -LobbyBars.TopHeight - 204),
            Battle(next).Sized(BattleWidth, BattleHeight).Anchored(Alignment.Bottom, y: LobbyBars.BottomHeight + 76));
        var page = Ui.Box("Page").Stretched().Holding(
            middle, LobbySides.Events(lobby), LobbySides.Offers(lobby),
            LobbyBars.Status(), LobbyBars.Bottom(ScreenType.Lobby));

        var screen = Ui.Screen(ScreenType.Lobby, page.With(lobby.Badges).With(next), lobby);
        // Looks for the name that Battle gives its button; renaming it there breaks this line, as
        // the result is not checked.
        screen.Require<FocusScope>().First = screen.Find("Play")!.Require<Button>();
        return screen;
    }

    /// <summary>
    /// Builds a card that is itself the button. It has two contents, the way to the next reward and
    /// the champion's title, which ProfileButton receives as ProgressRoot and TrophyImage.
    /// </summary>
    static SceneObject Profile(LobbyBadges badges)
    {
        const float Height = 132, Portrait = 148, Prize = 104;
        var profile = new ProfileButton { NextReward = new() };
        var portrait = Ui.Tile(Theme.Cyan, Portrait, Ui.Icon(size: Portrait * 0.8f).As(out profile.Image)).Holding(
            Ui.Tile(Theme.Yellow, 76, Ui.Label(size: Theme.LabelText).As(out profile.LevelNumberOfPathToFrame))
                .Pinned(Alignment.BottomRight, -4, 24));
        // The same NextReward object is attached here and filled just below, once its picture and
        // amount label exist.
        var prize = Ui.Icon(size: Prize).As(out Image picture).With(profile.NextReward).Anchored(Alignment.Right, -Theme.Gap, 8)
            .Holding(Ui.Label(size: Theme.SmallText).Pinned(Alignment.Bottom, y: 8).As(out Label amount));
        (profile.NextReward.IconImage, profile.NextReward.AmountCount) = (picture, amount);

        // The left inset of 148 + 56 = 204 clears the portrait; the text and the bar both keep
        // Prize plus a margin free on the right for the reward.
        var way = Ui.Box("Way").Stretched(Portrait + 56, 0, 0, 0).As(out profile.ProgressRoot).Holding(prize,
            Ui.Paragraph("lobby.nextLevel", Theme.SmallText).Stretched(Theme.Gap, Prize + Theme.Margin, 12, Height - 54),
            Ui.Bar(Theme.Yellow).Stretched(Theme.Gap, Prize + Theme.Margin, 58, 26).As(out profile.ProgressBar).Holding(
                Ui.Label(size: Theme.SmallText + 2).Stretched(0, 0, 0, 2).As(out profile.ProgressText),
                Ui.Icon("icons/trophy", 68).Pinned(Alignment.Left, x: 4)));
        var end = Ui.Row(Ui.Icon("icons/trophy", Prize), Ui.Title("lobby.champion", Theme.ButtonText))
            .Stretched(Portrait, 0, 0, 0).As(out profile.TrophyImage);

        return Ui.Card(Theme.Night, way, end, portrait.Anchored(Alignment.Left, -Theme.Lift),
                LobbyBars.Indicator().As(out badges.LevelRewardIndicator))
            .Named("Profile").Sized(BattleWidth, Height + Theme.Lift)
            .Sounding(default).Calls<LobbyScreen>(lobby => lobby.OnProfileButtonPressed()).With(profile);
    }

    /// <summary>
    /// The lines of 104 and 56 exactly fill the height of 160 that Build gives this box.
    /// </summary>
    static SceneObject Robot(NextStep next) => Ui.Box("Robot").Holding(
        Ui.Label(size: 88).Across(Alignment.Top, 104).As(out next.RobotName),
        Ui.Label().Tinted(Theme.Sky).Across(Alignment.Bottom, 56).As(out next.RobotLevel));

    /// <summary>
    /// Holds the battle button, the glow behind it and the two hints, all handed to NextStep. The
    /// land picture of 270 is larger than the button's 216, so it stands out over the edge, and the
    /// texts are inset to begin beside it.
    /// </summary>
    static SceneObject Battle(NextStep next)
    {
        const float Picture = 270;
        var button = Ui.Button(Theme.Yellow, Theme.Radius + Theme.Lift,
                Ui.Icon(size: Picture).Pinned(Alignment.Left, x: Picture * 0.42f, y: 20).As(out next.LandImage),
                Ui.Text("ui.lobby.play", 84).Stretched(Picture - Theme.Gap, Theme.Gap, 18, 86),
                Ui.Label().Tinted(Theme.Paper.Top).Stretched(Picture - Theme.Gap, Theme.Gap, 118, 30).As(out next.LandNameText))
            .Named("Play").Stretched().Sounding(default).Calls<LobbyScreen>(lobby => lobby.BattleButtonClicked())
            .With(next.FightBeat = new Beckon { FirstBeat = 0.05f, SecondBeat = 0.03f });

        // The negative insets let the glow reach past the button, to 1140 by 476. It comes first
        // so that the button lies over it.
        return Ui.Box("Battle").Holding(
            Ui.Image(Lights.Glow).Tinted(Theme.Gold.WithAlpha(0.8f)).Stretched(-170, -170, -130, -130).As(out next.FightHint),
            button,
            Hint("lobby.upgrade", "icons/up", Theme.Green, lobby => lobby.RobotButtonClicked()).As(out next.UpgradeHint),
            Hint("lobby.recharge", "icons/energy", Theme.Blue, lobby => lobby.OnEnergyButtonPressed()).As(out next.EnergyHint));
    }

    /// <summary>
    /// Both hints are pinned to the same place and start inactive; showing both at once would stack
    /// them.
    /// </summary>
    static SceneObject Hint(string term, AssetRef<Sprite> icon, Swatch swatch, Action<LobbyScreen> press) =>
        Ui.Button(term, swatch, Ui.Icon(icon, 64), Theme.LabelText).Sized(500, 104).Pinned(Alignment.Top, y: 76)
            .Sounding(default).Calls(press).With(new Beckon { FirstBeat = 0.1f, SecondBeat = 0.06f }).Inactive();
}
