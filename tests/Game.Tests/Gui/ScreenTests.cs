/*
 * Checks how the screen follows the game state: a change of CurrentGameState makes the screen
 * manager hide one screen and load another, keep a history and recover when a screen fails. The
 * constructor replaces three screens with nearly empty ones of type Watched and lets the lobby
 * settle. Go changes the state and waits for the switch to end, while tests about a switch in
 * progress set the state themselves and step single frames. The transition tests cover the state
 * change made behind a full-screen cover.
 */
using Content;

namespace Game.Tests;

public sealed class ScreenTests : GameTest
{
    static readonly ScreenType[] Blank = [ScreenType.Versus, ScreenType.Room, ScreenType.SelectVehicle];

    public ScreenTests()
    {
        foreach (var type in Blank)
        {
            // The template goes into the catalogue and its path into the container; the manager
            // finds a screen by type through that path.
            Assets.Catalogue.AddTemplate($"blank/{type}", () => Ui.Screen(type, Ui.Box(), new Watched()));
            Screens.ScreensContainer.Screens[type] = $"blank/{type}";
        }
        Play(0.5f);
    }

    static GUIScreenManager Screens => GUIScreenManager.Instance!;

    [Fact]
    public void Whenever_a_second_state_comes_during_a_switch_its_screen_is_the_only_one_left()
    {
        // The second state arrives after 0 to 19 frames, so it meets the first switch at a
        // different stage in each round.
        for (int frames = 0; frames < 20; frames++)
        {
            // Released assets have to be loaded again, or later rounds would skip the loading
            // stage.
            AssetLoaderService.ReleaseAllAssets();
            Application.CurrentGameState = GameState.Versus;
            Step(frames);
            Application.CurrentGameState = GameState.Room;
            Play(0.5f);
            // Inactive screens are counted too, because a leftover that is merely switched off
            // would otherwise go unnoticed.
            Assert.Equal(ScreenType.Room, Assert.Single(Objects.All<GUIScreen>(inactiveToo: true)).Type);
            Assert.True(Screens.ActiveScreen!.IsOpen);
        }
    }

    [Fact]
    public void A_screen_that_is_being_left_takes_no_press()
    {
        // The button must be reachable beforehand, or its being unreachable two frames later would
        // prove nothing.
        var button = Objects.First<LobbyScreen>()!.Object.AllInChildren<Button>().First(it => it.IsReachable);
        Application.CurrentGameState = GameState.Room;
        Step(2);
        Assert.False(button.IsReachable);
        Go(GameState.Lobby);
        Assert.Contains(Objects.First<LobbyScreen>()!.Object.AllInChildren<Button>(), it => it.IsReachable);
    }

    [Fact]
    public void A_battle_leaves_the_screen_alone_and_the_lobby_clears_the_history()
    {
        Assert.Equal([ScreenType.Lobby], Screens.HistoryScreens);
        Go(GameState.Room);
        Go(GameState.Game);
        Assert.Equal(ScreenType.Room, Screens.ActiveScreen!.Type);
        // The newest screen comes first. The battle adds no entry, and returning to the lobby
        // leaves just the lobby.
        Assert.Equal([ScreenType.Room, ScreenType.Lobby], Screens.HistoryScreens);
        Go(GameState.Lobby);
        Assert.Equal([ScreenType.Lobby], Screens.HistoryScreens);
    }

    [Fact]
    public void A_screen_can_be_left_for_none_and_takes_its_place_in_the_history_with_it()
    {
        Assert.Single(Screens.HistoryScreens);
        Go(GameState.Room);
        int continued = 0;
        Screens.HideActiveScreen(() => continued++, needRemoveFromHistory: true);
        // The continuation waits for the hide to finish, so it has not run yet when the call
        // returns.
        Assert.Equal(0, continued);
        Play(0.5f);
        Assert.Equal((1, null), (continued, Screens.ActiveScreen));
        Assert.Equal([ScreenType.Lobby], Screens.HistoryScreens);
    }

    [Fact]
    public void A_screen_without_a_transition_cuts_a_running_hide_short()
    {
        Screens.ScreensWithoutTransitionAnimation = [ScreenType.Room];
        Application.CurrentGameState = GameState.Versus;
        Application.CurrentGameState = GameState.Room;
        // Two frames are too few for an animated hide, so finding the room here shows that the
        // running one was cut off.
        Step(2);
        var room = Screens.ActiveScreen;
        Assert.Equal(ScreenType.Room, room?.Type);
        Play(0.5f);
        Assert.Same(room, Assert.Single(Objects.All<GUIScreen>()));
    }

    [Fact]
    public void The_back_key_reaches_the_screen_only_without_a_popup()
    {
        Go(GameState.Room);
        Finish(GUIManager.ShowPopup(PopupType.ConfirmPopup));
        Play(0.5f);
        Hands.Tap(Key.Escape);
        Play(0.5f);
        Hands.Tap(Key.Escape);
        // The first press closes the popup and the second reaches the screen; a count of 2 would
        // mean that the first went through to both.
        Assert.Equal(1, Assert.IsType<Watched>(Screens.ActiveScreen).Backs);
    }

    [Fact]
    public void A_transition_changes_the_state_under_its_cover_and_refuses_a_second_one()
    {
        var (transitions, flags) = (Manager<TransitionManager>(), DebugManager.Current);
        flags.IsTrophyPopup = flags.IsOfferFromVehicle = true;
        bool wasCovered = false;
        transitions.OnTransitionCutPointReached.Add(() =>
        {
            using var picture = Picture();
            picture.Keep("transition");
            wasCovered = picture.Bitmap.Pixels.All(pixel => pixel.Alpha == byte.MaxValue);
        });
        // With the game's clock stopped, the transition must still run to its end.
        Clock.Scale = 0;
        transitions.Transition(Shutters.Settings, 0.3f);
        // The first transition is still running, so this one is refused with an error and must not
        // disturb it.
        transitions.Transition(Shutters.Settings, 0.3f);
        ExpectError("You have to assing a transition.");

        PlayUntil(() => !transitions.RunningTransition);
        Step(2);
        // The cut point is where the state changes, so every pixel has to be opaque then or the
        // player would see the switch.
        Assert.True(wasCovered);
        Assert.Equal(GameState.SelectVehicle, Application.CurrentGameState);
        Assert.False(GUIPopupManager.Instance!.HasAnyPopup);
        Assert.Empty(Objects.All<Transition>());
    }

    [Fact]
    public void A_transition_whose_manager_goes_takes_its_cover_along()
    {
        Manager<TransitionManager>().Transition(Shutters.Settings, 0, () => { });
        // The cover does not exist right after the call; destroying the manager earlier would
        // leave nothing to test.
        PlayUntil(() => Objects.First<Transition>() is not null);
        Objects.Destroy(Manager<TransitionManager>().Object);
        Play(0.1f);
        Assert.Empty(Objects.All<Transition>());
    }

    [Theory]
    [InlineData(true, "Screen Room not found")]
    [InlineData(false, "no floor")]
    public void A_screen_that_cannot_be_opened_leads_back_to_the_lobby(bool isMissing, string reason)
    {
        // One case removes the room's entry from the container, the other keeps it but makes its
        // template throw. Both must end in the lobby with a notice.
        if (isMissing) Screens.ScreensContainer.Screens.Remove(ScreenType.Room);
        else Tampering.Replace("blank/Room", () => new Template(() => throw new ContentException(reason)));
        Go(GameState.Room);

        Assert.Equal((GameState.Lobby, ScreenType.Lobby), (Application.CurrentGameState, Screens.ActiveScreen?.Type));
        Assert.Contains(Objects.All<Label>(), label => label.Text == Texts.Translate("ui.notice.switchFailed"));
        ExpectError(reason);
    }

    [Fact]
    public void A_lobby_screen_that_cannot_be_opened_is_explained()
    {
        Go(GameState.Room);
        Assets.Catalogue.AddTemplate("broken", () => throw new ContentException("no floor"));
        // The lobby is where other failures lead back to, so its own failure has no screen to fall
        // back on and is explained on the load screen.
        Screens.ScreensContainer.Screens[ScreenType.Lobby] = "broken";
        Go(GameState.Lobby);

        Assert.Contains("no floor", Application.LoadScreen.ErrorText.Text);
        Assert.True(Application.LoadScreen.ErrorText.Object.ActiveInScene);
        ExpectError("no floor");
    }

    static void Go(GameState state)
    {
        Application.CurrentGameState = state;
        Play(0.5f);
    }

    /// <summary>
    /// Stands in for a real screen and counts back presses. The override does not call the base, so
    /// a press has no other effect that could change the screen.
    /// </summary>
    sealed class Watched : GUIScreen
    {
        public int Backs { get; private set; }

        public override void AndroidBackButtonPressed() => Backs++;
    }
}
