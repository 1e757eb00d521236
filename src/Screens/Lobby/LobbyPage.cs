/*
 * Builds the tree of the lobby screen and wires its controls to the scripts that run it. Build
 * makes the scripts first, then passes them to the helpers, which write the controls they create
 * into the scripts' fields and lay each piece out for a tall and a wide window. Presses reach
 * LobbyScreen by its type, so the helpers for the profile and the battle button need no reference
 * to it.
 */
namespace Screens;

/// <summary>
/// What lies over the garage: the player and their wealth above, the way into battle below.
/// In a wide window all keeps to the sides, and the robot has the middle to itself.
/// </summary>
static class LobbyPage
{
    /// <summary>
    /// BattleY is the 216 of the tabs and 76 of room, so 292 from the bottom of a tall window. A
    /// wide one uses WideMargin instead.
    /// </summary>
    const float BattleWidth = 800, BattleHeight = 216, BattleY = LobbyBars.BottomHeight + 76;

    /// <summary>From the edges of a wide window.</summary>
    const float WideMargin = 72;

    /// <summary>The robot's name, from the middle of a wide window.</summary>
    const float WideNameX = -800, WideNameY = 170;

    public static SceneObject Build()
    {
        // Made before the tree, because the parts below fill their fields while being built.
        // ScreenY replaces the default of 0.65, and LobbyScreen hands it to the camera when it
        // starts.
        var (lobby, next) = (new LobbyScreen { Badges = new(), ScreenY = 0.51f }, new NextStep());
        var (newcomer, features) = (new LobbyScreenTutorialController(), new LobbyScreenFeatureController());
        // Some buttons are looked up by name: the tabs by the terms that LobbyBars.Bottom gives
        // them, the battle button by the "Play" set in Battle. Rename one there and the lookup
        // here must follow. "Play" is sought on the whole page, so only after the page holds it.
        var page = Ui.Box("Page").Stretched().Holding(
            Profile(lobby.Badges).ByShape(
                tall => tall.Anchored(Alignment.Top, y: -LobbyBars.TopHeight - Theme.Gap),
                wide => wide.Anchored(Alignment.TopLeft, Theme.Margin, -Theme.Gap)),
            Robot(next),
            Battle(next).Sized(BattleWidth, BattleHeight).ByShape(
                tall => tall.Anchored(Alignment.Bottom, y: BattleY), wide => wide.Anchored(Alignment.BottomRight, -WideMargin, WideMargin)),
            LobbySides.Events(lobby), LobbySides.Offers(lobby),
            LobbyBars.Status(),
            LobbyBars.Bottom(ScreenType.Lobby).Having(out newcomer.RobotsButton, "tab.robots")
                .Having(out features.EquipmentButton, "tab.gear").Having(out features.TalentsButton, "tab.talents"),
            Ui.Spotlight().As(out newcomer.TouchBlocker), Ui.Spotlight().As(out features.TouchBlocker))
            .Having(out newcomer.PlayButton, "Play");

        // Needs PlayButton, which the lookup above has just set.
        return Ui.Screen(ScreenType.Lobby, page.With(lobby.Badges).With(next).With(newcomer).With(features), lobby).Widescreen()
            .Focusing(newcomer.PlayButton);
    }

    /// <summary>
    /// Besides the profile's own controls this fills LevelRewardIndicator, which
    /// LobbyBadges.Refresh writes to.
    /// </summary>
    static SceneObject Profile(LobbyBadges badges)
    {
        const float Width = 920, Height = 148, Portrait = 164, Prize = 116;
        var profile = new ProfileButton { NextReward = new() };
        // At 164 the portrait is larger than the 148 of the card's Height, so it stands out over
        // the edge.
        var portrait = Ui.Tile(Theme.Cyan, Portrait, Ui.Icon(size: Portrait * 0.8f).As(out profile.Image)).Holding(
            Ui.Tile(Theme.Yellow, 76, Ui.Label(size: Theme.LabelText).As(out profile.LevelNumberOfPathToFrame))
                .Pinned(Alignment.BottomRight, -4, 24));
        // Picture and amount go through locals and are handed to NextReward just below; without
        // that step its fields would stay unset.
        var prize = Ui.Icon(size: Prize).As(out Image picture).With(profile.NextReward).Anchored(Alignment.Right, -Theme.Gap, 8)
            .Holding(Ui.Label(size: Theme.BodyText).Pinned(Alignment.Bottom, y: 12).As(out Label amount));
        (profile.NextReward.IconImage, profile.NextReward.AmountCount) = (picture, amount);

        // Starts 220 from the left, 164 for the portrait and 56 of room. Caption and bar both keep
        // Prize + Theme.Margin free on the right, where the prize hangs.
        var way = Ui.Box("Way").Stretched(Portrait + 56, 0, 0, 0).As(out profile.ProgressRoot).Holding(prize,
            Ui.Text("lobby.nextLevel", Theme.BodyText).Stretched(0, Prize + Theme.Margin, 12, Height - 62),
            Ui.Bar(Theme.Yellow).Stretched(Theme.Gap, Prize + Theme.Margin, 68, 24).As(out profile.ProgressBar).Holding(
                Ui.Label(size: Theme.BodyText + 2).Stretched(0, 0, 0, 2).As(out profile.ProgressText),
                Ui.Icon("icons/trophy", 76).Pinned(Alignment.Left, x: 4)));
        // Takes the same room as the way above. The profile script gets hold of both, as
        // ProgressRoot and TrophyImage.
        var end = Ui.Row(Ui.Icon("icons/trophy", Prize), Ui.Title("lobby.champion", Theme.ButtonText))
            .Stretched(Portrait, 0, 0, 0).As(out profile.TrophyImage);

        return Ui.Card(Theme.Night, way, end, portrait.Anchored(Alignment.Left, -Theme.Lift),
                Ui.Indicator().As(out badges.LevelRewardIndicator))
            .Named("Profile").Sized(Width, Height + Theme.Lift)
            .Sounding(default).Calls<LobbyScreen>(lobby => lobby.OnSquadButtonPressed()).With(profile);
    }

    /// <summary>
    /// In a tall window name and level stand side by side, aligned towards each other so that they
    /// meet whatever their length. In a wide one they are centred, the level below the name, and
    /// enlarged.
    /// </summary>
    static SceneObject Robot(NextStep next) => Ui.Box("Robot").Sized(640, 200).Holding(
            Ui.Label(size: 84).As(out next.RobotName).Placed(
                tall: new(new(-150, 0), new(380, 104), Alignment.Right),
                wide: new(new(0, 40), new(420, 104), Alignment.Centre, Scale: 1.6f)),
            Ui.Label().Tinted(Theme.Sky).As(out next.RobotLevel).Placed(
                tall: new(new(215, -10), new(300, 56), Alignment.Left),
                wide: new(new(0, -80), new(420, 56), Alignment.Centre, Scale: 1.4f)))
        .ByShape(tall => tall.Pinned(Alignment.Top, y: -LobbyBars.TopHeight - 250), wide => wide.Pinned(Alignment.Centre, WideNameX, WideNameY));

    /// <summary>
    /// Fills the land's picture, name and mark of the NextStep it is given. The caller sets the
    /// size, as the button stretches to the box.
    /// </summary>
    static SceneObject Battle(NextStep next)
    {
        const float Picture = 270, WidePicture = 560;
        // Beside the words in a tall window; in a wide one about twice as large and raised by 0.47
        // of its size, some 263, over the top of the button.
        var land = Ui.Icon().As(out next.LandImage)
            .ByShape(
                tall => tall.Sized(Picture).Pinned(Alignment.Left, x: Picture * 0.42f, y: 20),
                wide => wide.Sized(WidePicture).Pinned(Alignment.Top, y: WidePicture * 0.47f));
        next.LandImage.TakesTouches = true;
        // The words leave the picture's width free on the left only in a tall window, since in a
        // wide one it stands above them.
        var button = Ui.Button(Theme.Yellow, Theme.Radius + Theme.Lift,
                land,
                Ui.Box().ByShape((words, wide) => words.Stretched(wide ? Theme.Gap : Picture - Theme.Gap, Theme.Gap, 0, 0)).Holding(
                    Ui.Text("ui.lobby.play", 84).Stretched(0, 0, 18, 86),
                    Ui.Label().Stretched(0, 0, 118, 30).As(out next.LandNameText)),
                LandCell.NewMark().Pinned(Alignment.TopRight, -130, 8).As(out next.NewLandMark))
            .Named("Play").Stretched().Sounding(default).Calls<LobbyScreen>(lobby => lobby.OnLandsButtonPressed())
            .With(new Beckon { FirstBeat = 0.05f, SecondBeat = 0.03f });

        // The glow comes before the button, to lie behind it. In a wide window it reaches 730
        // above, the 560 of the picture and 170 more, so that it surrounds the raised picture too.
        return Ui.Box("Battle").Holding(
            Ui.Image(Lights.Glow).Tinted(Theme.Gold.WithAlpha(0.8f))
                .ByShape((glow, wide) => glow.Stretched(-170, -170, wide ? -WidePicture - 170 : -130, -130)),
            button);
    }
}
