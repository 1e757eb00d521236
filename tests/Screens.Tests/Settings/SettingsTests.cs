/*
 * Drives the settings popup by mouse and keys and checks what it changes: sound, vibration, name,
 * language and quitting. Tests of the popup begin with Open, which presses the lobby's button and
 * waits for the popup to stand. The last few check neighbouring pieces, namely the preset button,
 * the trophy levels and the wallet bar, without opening the settings.
 */
namespace Screens.Tests;

public sealed class SettingsTests : GameTest
{
    [Fact]
    public void What_the_player_sets_holds_at_once_and_after_a_restart()
    {
        // Needed for the Vibration button: the quitting test, which does not set this, finds the
        // button hidden.
        Haptics.AreFelt = true;
        Open();
        Drag("Music", new(-400, 0));
        Drag("Sound", new(400, 0));
        Press("Vibration");
        Press("pencil");
        Type("  Ada Lovelace of the Analytical Engine");
        // This Escape only ends the typing, so the popup must still be open afterwards.
        Hands.Tap(Key.Escape);
        Assert.False(Objects.First<SettingsPopup>()!.IsHidden);
        AssertAsSet();

        RestartGame();
        AssertAsSet();
        Open();
        AssertAsSet();
        // The leading spaces are gone and the name is cut, here to 18 characters.
        Assert.Equal("Ada Lovelace of th", Objects.First<ProfileView>()!.NameField.Text);

        // Run before the restart, after it, and once more with the popup open, since opening the
        // popup must not change the values. The one Sound slider moves both the effects and the
        // interface.
        static void AssertAsSet() => Assert.Equal((0, 1, 1, true),
            (AudioBus.Music.Volume, AudioBus.Effects.Volume, AudioBus.Interface.Volume, Haptics.Enabled));
    }

    [Fact]
    public void Quitting_does_what_closing_the_window_does()
    {
        // With a full disk the game must not quit and lose the progress; it asks in a popup
        // instead. Once the disk is mended, the same button quits.
        Disk.IsFull = true;
        Open();
        Assert.False(Objects.First<SettingsPopup>()!.Object.Find("Vibration")!.ActiveInScene);
        Press("Quit");
        Play(0.5f);
        Assert.False(App.WantsToQuit);
        Assert.True(GUIManager.IsPopupOpen(PopupType.ClosingPopup));
        ExpectError("No space left");

        Disk.Mend();
        Hands.Tap(Key.Escape);
        Play(0.5f);
        Press("Quit");
        Assert.True(App.WantsToQuit);
    }

    [Fact]
    public void A_double_click_on_the_language_only_opens_the_choice()
    {
        Open();
        Press("Language");
        Play(0.1f);
        // The second click lands where the first did, over the list that has just opened, and must
        // not pick a language there.
        Hands.Tap(Key.MouseLeft);
        Play(0.5f);
        Assert.Equal("English", Texts.Language);
    }

    [Theory]
    [InlineData(PopupType.EventsPopup)]
    [InlineData(PopupType.LandsPopup)]
    public void Another_language_reaches_the_page_beneath(PopupType page)
    {
        // Lands are won first, so that the pages have something to show.
        new SampleStage(WallClock).WinLands(6);
        GUIManager.ShowPopupOnce(page);
        Play(1.5f);
        Press("settings");
        Play(0.5f);
        Press("Language");
        Play(0.5f);
        Press("Russian");
        // Looks after each of the 90 frames, so a fault that shows for a single frame while the
        // language changes fails the test too.
        var warden = new Warden(Assert.Fail);
        for (int frame = 0; frame < 90; frame++)
        {
            Step();
            warden.Look();
        }
    }

    [Fact]
    public void The_back_key_leads_out_of_the_languages_and_then_out_of_the_settings()
    {
        Open();
        Press("Language");
        Play(0.5f);
        Hands.Tap(Key.Escape);
        Play(0.5f);
        Press("Language");
        Play(0.5f);
        Hands.Tap(Key.Escape);
        // The first round proved that one Escape leaves the settings open, as Language could be
        // pressed again. Here two follow without a pause, and the second must not be lost while
        // the list closes.
        Hands.Tap(Key.Escape);
        Play(0.5f);
        Assert.Null(Objects.First<SettingsPopup>());
    }

    [Fact]
    public void Another_language_changes_the_open_popup()
    {
        Open();
        Press("Language");
        Play(0.5f);
        Press("Russian");
        // One frame is enough: the texts must change without the popup being opened again.
        Step();
        var texts = Objects.First<SettingsPopup>()!.AllInChildren<Label>().ConvertAll(label => label.Text);
        Assert.Contains("Настройки", texts);
        Assert.Contains("Уровень пилота 1", texts);
    }

    [Fact]
    public void The_preset_button_goes_round_from_the_current_preset()
    {
        var button = Objects.New<UiRect>("Presets").Add<Button>();
        var view = new GraphicsPresetsView { SwitchButton = button };
        button.Object.With(view);
        var told = new List<string>();
        view.OnPresetChanged.Add(told.Add);
        // A click before there are presets tells nothing. After that, medium goes to high, and
        // high wraps round to low.
        button.Clicked.Raise();
        view.SetPresets(["low", "medium", "high"], "medium");
        button.Clicked.Raise();
        button.Clicked.Raise();
        Assert.Equal(["high", "low"], told);
    }

    /// <summary>
    /// With thresholds 5 and 20, 4 trophies are still level 0, 5 begin level 1, 19 stay in it, and
    /// 20 reach the last level. There null stands for no end, and Max is not compared.
    /// </summary>
    [Theory]
    [InlineData(4, 0, 0, 5)]
    [InlineData(5, 1, 5, 20)]
    [InlineData(19, 1, 5, 20)]
    [InlineData(20, 2, 20, null)]
    public void A_level_begins_at_its_threshold_and_the_last_has_no_end(int trophies, int level, int from, int? to)
    {
        var road = new PathToGloryConfig { TrophyElements = [new(5, default, 0), new(20, default, 0)] };
        var standing = TrophyStanding.Of(trophies, road.TrophyElements);
        Assert.Equal((level, from, to), (standing.Level, standing.Min, standing.State == TrophyRoadState.Finished ? null : standing.Max));
    }

    [Fact]
    public void The_lobby_counts_what_the_player_has()
    {
        Controller<CurrenciesModelController>().SetCoins(12_345);
        Controller<EnergyModelController>().SpendEnergy(5);
        WallClock.Advance(TimeSpan.FromSeconds(61));
        Play(1);
        var bar = Objects.First<WalletView>()!;
        Assert.Equal(["20/25", "12.3k", "0"], bar.AllInChildren<RollingNumber>().Select(counter => counter.Label!.Text));
        // 61 seconds off five minutes leave 03:59.
        Assert.Equal("03:59", bar.InChildren<EnergyTimer>()!.Text.Text);
    }

    void Open()
    {
        Play(0.5f);
        Press("settings");
        Play(0.5f);
    }
}
