/*
 * Checks the start and the end of the game: the phases of loading, the messages for faults,
 * damaged or lost saves, a full disk, and data taken over from older versions. A start is either
 * done in one go by StartGame or split into BeginStart and AwaitLoading, so that a test can
 * interfere between them. RestartGame closes the game and starts it again, running its callback in
 * between, while KillAndStartAgain gives it no chance to save on the way out. Told and IsTold read
 * what the player sees.
 */
using Content;

namespace Game.Tests;

/// <summary>
/// The base class is told not to start the game, so a test can lay out files and preferences for
/// the first start.
/// </summary>
public class BootTests() : GameTest(start: false)
{
    readonly List<string> calls = [];

    static PlayerProgressionData Totals => Controller<PlayerProgressionModelController>().GetProgressionData();

    [Fact]
    public void A_phase_starts_all_managers_and_waits_for_the_slowest()
    {
        BeginStart();
        Tampering.AddManagers(() => new Probe(Slow), () => new Probe(phase => Note($"quick {phase}")));
        ApplicationManager.OnGameLoaded.Add(() => Note($"loaded in {Application.CurrentGameState}"));
        // AwaitLoading returns the reason of a failed start, or null when it went well.
        Assert.Null(AwaitLoading());

        // The quick manager is added second but notes first, as the slow one takes three frames
        // per phase. No note of a phase precedes the slow note of the phase before, so phases do
        // not overlap. OnGameLoaded is raised while the state is still None.
        Assert.Equal(
        [
            "quick migrate", "slow migrate", "quick initialise", "slow initialise", "quick post", "slow post",
            "quick tutorial passed", "slow tutorial passed", "loaded in None",
        ], calls);
        Assert.Equal(GameState.Lobby, Application.CurrentGameState);
        Assert.False(Application.LoadScreen.Object.Active);

        async Task Slow(string phase)
        {
            await Tasks.Frames(3);
            await Note($"slow {phase}");
        }
    }

    [Theory]
    [InlineData("missing scene", "scenes/lobby")]
    [InlineData("broken scene", "no floor")]
    [InlineData("broken table", "locations.json, line 1")]
    [InlineData("throwing manager", "no luck")]
    [InlineData("stuck manager", "Probe did not start")]
    public void A_start_that_fails_says_why(string fault, string reason)
    {
        BeginStart();
        // In two of the cases the reason is itself the text that gets thrown; in the others it
        // must come from the game. The last case is a task that does not complete, so the loading
        // has to give up by itself and name the manager.
        Action spoil = fault switch
        {
            "missing scene" => () => Assets.Catalogue.Remove(GameScenes.Lobby),
            "broken scene" => () =>
                Tampering.Replace(GameScenes.Lobby, () => new SceneDefinition(() => throw new ContentException(reason))),
            "broken table" => () =>
                Tampering.Replace(GameTables.Locations, () => ConfigJson.Read<LocationsConfig>("{ \"Lands\": 1 }", "locations.json")),
            "throwing manager" => () => Tampering.AddManagers(() => new Probe(_ => throw new InvalidOperationException(reason))),
            _ => () => Tampering.AddManagers(() => new Probe(_ => new TaskCompletionSource().Task)),
        };
        // The start has begun but has not yet got to the scene, the table or the managers, so the
        // fault is met on the way.
        spoil();

        Assert.Contains(reason, AwaitLoading());
        Assert.True(Application.LoadScreen.ErrorText.Object.ActiveInScene);
        Assert.Equal(GameState.None, Application.CurrentGameState);
        ExpectError(reason);
    }

    /// <summary>
    /// A win or a location that was left leads back to the result screen; a lost battle or an
    /// abandoned game goes straight to the lobby.
    /// </summary>
    [Theory]
    [InlineData(GameExitType.Win, GameState.Result)]
    [InlineData(GameExitType.LeaveLocation, GameState.Result)]
    [InlineData(GameExitType.Lose, GameState.Lobby)]
    [InlineData(GameExitType.LeaveGame, GameState.Lobby)]
    public void An_unclaimed_result_is_shown_at_the_next_start(GameExitType exit, GameState state)
    {
        Tampering.EmptyTheLobby();
        StartGame();
        Controller<MatchResultModelController>().SetResultData(new ResultData { GameExitType = exit, LocationID = "forest" });
        RestartGame();
        Assert.Equal(state, Application.CurrentGameState);
    }

    [Fact]
    public void Only_time_in_the_loaded_and_focused_game_counts_as_play()
    {
        BeginStart();
        // Five steps leave the game in the middle of loading, so neither of the next two hundred
        // minutes counts, focused or not.
        Step(5);
        Pass(minutes: 100, focused: false);
        Pass(minutes: 100, focused: true);
        AwaitLoading();

        Pass(minutes: 3, focused: true);
        Pass(minutes: 100, focused: false);
        Pass(minutes: 4, focused: true);
        // The exit time is the moment at which the focus was lost, not the restart a hundred
        // minutes later.
        var left = Clock.Utc;
        Pass(minutes: 100, focused: false);
        RestartGame();

        // 3 + 4 = 7 minutes were both loaded and focused.
        Assert.Equal((TimeSpan.FromMinutes(7), left), (Totals.Playtime, Totals.LastExitTime));

        void Pass(int minutes, bool focused)
        {
            // The focus changes before the clock moves, so the minutes fall under the new state.
            App.SetFocus(focused);
            WallClock.Advance(TimeSpan.FromMinutes(minutes));
        }
    }

    [Fact]
    public void What_is_granted_on_quitting_is_saved_even_after_a_listener_fails()
    {
        StartGame();
        Application.OnBeforeApplicationQuit.Add(() => throw new InvalidOperationException("no luck"));
        Application.OnBeforeApplicationQuit.Add(() =>
        {
            Totals.WinCount = 3;
            // The count is set directly on the data, so the model has to be marked or it would not
            // be saved.
            Controller<PlayerProgressionModelController>().MarkAsDirty();
        });
        RestartGame();

        Assert.Equal(3, Totals.WinCount);
        ExpectError("no luck");
    }

    [Theory]
    [InlineData(true, "ui.notice.saveRestored")]
    [InlineData(false, "lost.text")]
    public void The_lobby_tells_once_of_a_damaged_save(bool hasBackup, string term)
    {
        StartGame();
        Restart();
        string file = PathHelper.ModelSavePath(typeof(TutorialModel));
        File.Delete($"{file}.bak");
        // The backup is copied while the file is still whole; the next line tears the file itself.
        if (hasBackup) File.Copy(file, $"{file}.bak");
        File.WriteAllText(file, "{ torn");

        // Closed while it loads, the game leaves the telling to the next start, and so does a garage that is left too soon.
        BeginStart();
        Step(3);
        RestartGame();
        Play(1);
        RestartGame();
        Play(1);
        Assert.True(IsTold(term));

        // What is lost stays until it is read.
        Play(60);
        // The notice of a restored save has gone by itself after a minute, the popup about a lost
        // one still stands.
        Assert.Equal(!hasBackup, IsTold(term));
        // With a backup there is no such popup, hence the conditional call.
        Objects.First<LostSavesPopup>()?.OnBackButtonClicked();
        Play(1);
        // Nothing is saved on the way out of a killed game, so that the player has been told must
        // already be on disk.
        KillAndStartAgain();
        Assert.False(IsTold(term));
    }

    [Fact]
    public void Lost_settings_are_missed_in_their_own_folder()
    {
        StartGame();
        Controller<CurrenciesModelController>().AddGems(5);
        // The match takes the backup of the preferences too, otherwise they would be restored and
        // not missed.
        RestartGame(() => Files.List("").Where(file => file.Contains("preferences")).ToList().ForEach(Files.Delete));
        Play(1);
        // The shown text contains zero-width spaces, which must go before the path in it can be
        // compared.
        Assert.EndsWith(Texts.Format("lost.vanished", DataFolder), Told().Description.Text.Replace("\u200B", ""));
    }

    [Fact]
    public void A_warning_waits_until_the_player_has_read_what_is_lost()
    {
        const string Warning = "ui.notice.saveRefused";
        StartGame();
        Controller<CurrenciesModelController>().AddGems(5);
        RestartGame(() =>
        {
            // A plain file takes the place of the folder, so the models are lost and new saves are
            // refused as well. Both messages are due, and the warning has to wait for the popup.
            Directory.Delete(PathHelper.ModelsFolder, recursive: true);
            File.WriteAllText(PathHelper.ModelsFolder, "");
        });
        Play(1);
        Assert.False(IsTold(Warning));
        Answer<LostSavesPopup>(popup => popup.OnBackButtonClicked());
        Assert.True(IsTold(Warning));
        // The folder cannot be created again while a file bears its name.
        File.Delete(PathHelper.ModelsFolder);
        ExpectError("already exists");
    }

    [Fact]
    public void Lost_and_deleted_files_are_named_together_with_where_the_damaged_ones_are_but_a_new_player_has_lost_none()
    {
        StartGame();
        // A first start finds no saves either, but there nothing is missing.
        Assert.False(IsTold("lost.text"));
        Controller<CurrenciesModelController>().AddGems(5);
        // Marking the models gets their files written at the restart, so that there is something
        // to delete.
        Controller<LandsModelController>().MarkAsDirty();
        Controller<LotteryModelController>().MarkAsDirty();
        RestartGame(() =>
        {
            // Matches by part of the name and so deletes the backups along with the files.
            foreach (string file in Files.List(PathHelper.ModelsFolder).Where(file => file.Contains("LandsModel") || file.Contains("Lottery")))
                File.Delete(file);
            // Without its backup the torn wallet counts as lost; it is the damaged one of the
            // three.
            File.Delete(PathHelper.ModelSavePath(typeof(CurrenciesModel)) + ".bak");
            File.WriteAllText(PathHelper.ModelSavePath(typeof(CurrenciesModel)), "{ torn");
        });
        Lines.RemoveAll(line => line.Text.Contains("CurrenciesModel"));

        Play(1);
        string told = Told().Description.Text.Replace("\u200B", "");
        // The lottery has no name of its own in the message and appears as "lost.others".
        string[] lost = ["lost.money", "lost.lands", "lost.others"];
        Assert.StartsWith(Texts.Format("lost.what", string.Join(", ", lost.Select(Texts.Translate))), told);
        Assert.EndsWith(PathHelper.ModelsFolder, told);

        RestartGame();
        Assert.False(IsTold("lost.text"));
    }

    /// <summary>
    /// Either file may be torn after the payment. Its backup can be older than the payment, and
    /// restoring it must not let the player fight or collect again.
    /// </summary>
    [Theory]
    [InlineData(typeof(MatchResultModel))]
    [InlineData(typeof(LoadedLevelModel))]
    public void A_damaged_file_does_not_bring_back_a_battle_that_has_been_paid(Type model)
    {
        StartGame();
        long paid = Controller<CurrenciesModelController>().CoinsAmount + 1000;
        EnterBattle(BattleTest.FirstLand);
        Play(1);
        App.SetFocus(false);
        Assert.True(CurrentRun.Controller.HasLoadedLevelData);
        // The loot is 1000 coins, the amount by which paid exceeds the wallet before the battle.
        Controller<MatchResultModelController>().SetResultData(ProfileJson.Read<ResultData>(
            """{"LocationID":"forest","GameExitType":0,"Data":"","Loot":[{"LootType":1,"Count":1000}]}"""));
        PlayerProfile.SaveNow();
        // Killed with the result saved but not collected; the next start pays it out, and
        // PlayUntil waits for the coins.
        KillAndStartAgain();
        PlayUntil(() => Controller<CurrenciesModelController>().CoinsAmount == paid);

        RestartGame(() => File.WriteAllText(PathHelper.ModelSavePath(model), "{ torn"));
        Lines.RemoveAll(line => line.Text.Contains(model.Name));
        Assert.False(CurrentRun.Controller.HasLoadedLevelData);
        Play(2);

        // Still the same sum: a second payment would make it 1000 more.
        Assert.Equal(paid, Controller<CurrenciesModelController>().CoinsAmount);
    }

    /// <summary>
    /// With a backup the value 1 survives; without one GetInt finds nothing and gives 0.
    /// </summary>
    [Theory]
    [InlineData(true, 1, "ui.notice.saveRestored")]
    [InlineData(false, 0, "lost.text")]
    public void Torn_preferences_come_back_from_their_backup_and_the_lobby_tells(bool hasBackup, int kept, string term)
    {
        CustomPlayerPrefs.SetInt("save", 1, isSaveImmediately: true);
        Files.WriteAll("preferences.json", "{ torn");
        if (!hasBackup) Files.Delete("preferences.json.bak");

        RestartGame();
        Play(1);

        Assert.Equal((kept, true), (Preferences.GetInt("save"), IsTold(term)));
    }

    [Fact]
    public void A_list_with_a_hole_is_a_damaged_save_and_does_not_stop_the_start()
    {
        Files.CreateFolder(PathHelper.ModelsFolder);
        // Well-formed JSON, yet the null in the list must be caught on reading, before the game
        // walks through the lands.
        Files.WriteAll(PathHelper.ModelSavePath(typeof(LandsModel)), """{"LandsData":{"Lands":[null]}}""");

        StartGame();
        Play(1);

        Assert.True(IsTold("lost.text"));
        Lines.RemoveAll(line => line.Text.Contains("LandsModel"));
    }

    [Fact]
    public void Who_closes_the_game_on_a_full_disk_is_asked_until_he_answers_or_has_made_room()
    {
        StartGame();
        // With nothing left to save the game may close without a question.
        Assert.True(App.MayClose());
        Disk.IsFull = true;
        Controller<CurrenciesModelController>().SetCoins(7);
        Play(150);

        // Repeated clicks on the closing button must not pile up questions: one popup is left
        // after three of them.
        for (int clicks = 0; clicks < 3; clicks++)
        {
            Assert.False(App.MayClose());
            Play(20);
        }
        var question = Assert.Single(Objects.All<ClosingPopup>());
        Assert.Equal(Texts.Format("closing.diskFull", 3), question.Description.Text);
        Assert.False(App.WantsToQuit);

        Answer<ClosingPopup>(popup => popup.OnBackButtonClicked());
        // Declining does not quit. The second MayClose is refused again and brings the question
        // back, which the next Answer then confirms.
        Assert.Equal((false, false), (App.WantsToQuit, App.MayClose()));
        Answer<ClosingPopup>(popup => popup.OnConfirm());
        // Confirming quits although the coins are still unsaved.
        Assert.True(App.WantsToQuit);

        Disk.Mend();
        Assert.True(App.MayClose());
        ExpectError("No space left");
        // A killed game saves nothing, so the 7 coins must have reached the disk by the time
        // MayClose allowed closing.
        KillAndStartAgain();
        Assert.Equal(7, Controller<CurrenciesModelController>().CoinsAmount);
    }

    [Fact]
    public void The_question_whether_to_close_says_when_all_is_saved_after_all()
    {
        StartGame();
        Disk.IsFull = true;
        Controller<CurrenciesModelController>().SetCoins(7);
        Assert.False(App.MayClose());
        Play(1);
        Assert.True(IsTold("closing.unsaved"));

        Disk.Mend();
        // Enough time for another attempt to save, which succeeds now; the open question then
        // changes its text instead of vanishing.
        Play(15);
        Assert.Equal((true, false), (IsTold("closing.saved"), IsTold("closing.unsaved")));
        Assert.False(Objects.First<ClosingPopup>()!.Description.Object.Active);
        // The popup still needs an answer; the late save does not close the game by itself.
        Answer<ClosingPopup>(popup => popup.OnConfirm());
        Assert.True(App.WantsToQuit);
        ExpectError("No space left");
    }

    [Fact]
    public void Closing_on_a_full_disk_stops_a_battle_and_waits_for_the_end_of_a_loading_screen()
    {
        StartGame();
        Disk.IsFull = true;
        Controller<CurrenciesModelController>().SetCoins(7);
        EnterBattle(BattleTest.FirstLand);
        Assert.False(App.MayClose());
        Play(1);
        float time = Clock.Now;
        Play(5);
        // Five seconds of play leave the game clock untouched while the question is open;
        // declining sets it going again.
        Assert.Equal(time, Clock.Now);
        Answer<ClosingPopup>(popup => popup.OnBackButtonClicked());
        Play(1);
        Assert.NotEqual(time, Clock.Now);

        // The switch is not awaited, so three steps later the loading screen is still up.
        var arrival = Application.SwitchToLobby(GameState.Lobby);
        Step(3);
        Assert.False(App.MayClose());
        // Closing is refused at once, but the question is held back until the lobby has arrived.
        Assert.Empty(Objects.All<ClosingPopup>());
        Assert.True(Finish(arrival));
        Play(1);
        Assert.Single(Objects.All<ClosingPopup>());
        Disk.Mend();
        ExpectError("No space left");
    }

    [Fact]
    public void A_full_disk_is_told_at_once_and_after_each_loading_screen_until_a_save_succeeds()
    {
        const string Term = "ui.notice.diskFull";
        StartGame();
        Controller<CurrenciesModelController>().SetCoins(7);
        Disk.IsFull = true;
        // The failure is noticed by the periodic save, so the notice comes within one period and a
        // second.
        PlayUntil(() => IsTold(Term), PlayerProfile.Frequency + 1);
        Play(10);
        // The notice has run out after ten seconds. The next loading screen brings it back,
        // because the save still fails.
        Assert.False(IsTold(Term));
        ReturnToLobby();
        Assert.True(IsTold(Term));

        Disk.Mend();
        // One period lets a save succeed, after which the return to the lobby is silent.
        Play(PlayerProfile.Frequency);
        ReturnToLobby();
        Assert.False(IsTold(Term));
        ExpectError("No space left");
    }

    [Fact]
    public void A_save_that_the_disk_will_not_read_stops_the_start_with_advice_and_loses_nothing()
    {
        StartGame();
        Controller<CurrenciesModelController>().SetCoins(7);
        Restart();
        // The file is there but cannot be read. Unlike a torn one it must not be given up as lost,
        // so the start stops.
        Disk.Unreadable = path => path.Contains("CurrenciesModel", StringComparison.Ordinal);
        BeginStart();
        AwaitLoading();
        Play(1);

        Assert.Equal(Texts.Format("ui.loading.saveUnreadable", "CurrenciesModel"), Application.LoadScreen.ErrorText.Text);
        Assert.Contains(PathHelper.ModelsFolder, Application.LoadScreen.AdviceText.Text);
        using (var picture = Picture()) picture.Keep("unreadable-save");
        ExpectError("CurrenciesModel cannot be read");

        RestartGame();
        // The start that failed has not written an empty wallet over the old one.
        Assert.Equal(7, Controller<CurrenciesModelController>().CoinsAmount);
    }

    [Fact]
    public void The_wallet_and_the_record_of_an_earlier_version_are_taken_over_once()
    {
        CustomPlayerPrefs.SetInt("coins_count", 0);
        CustomPlayerPrefs.SetInt("gems_count", 40);
        CustomPlayerPrefs.SetInt("BattlesWin", 2);
        CustomPlayerPrefs.SetFloat("total_spend_gems", 1234.9f);
        CustomPlayerPrefs.SetString("lastMatchKillCount", """[{"TierType":1,"EnemyType":2,"Count":9}]""");
        StartGame();
        Controller<CurrenciesModelController>().AddGems(1);
        RestartGame();

        var wallet = Controller<CurrenciesModelController>();
        // 40 + 1 = 41 after the restart shows that the old gems_count is not read again. The
        // 1234.9 spent gems lose their fraction.
        Assert.Equal((0, 41, 2, 1234), (wallet.CoinsAmount, wallet.GemsAmount, Totals.WinCount, Totals.TotalSpendGems));
        Assert.Equal(9, Assert.Single(Controller<LastMatchKillModelController>().GetLastMatchKills()).Count);
    }

    [Fact]
    public void Volumes_of_an_earlier_version_are_taken_over_and_kept()
    {
        CustomPlayerPrefs.SetFloat(GamePrefs.SOUNDS_KEY, 0.2f);
        StartGame();
        // The old key is removed at the takeover, so the values after the restart come from the
        // new place.
        Assert.False(CustomPlayerPrefs.HasKey(GamePrefs.SOUNDS_KEY));
        RestartGame();
        // The one old volume goes to both effects and interface; music has no old value here and
        // stands at 0.5.
        Assert.Equal((0.5f, 0.2f, 0.2f), (AudioBus.Music.Volume, AudioBus.Effects.Volume, AudioBus.Interface.Volume));
    }

    /// <summary>
    /// Returns a finished task so that it can serve directly as the phase callback of a Probe.
    /// </summary>
    Task Note(string call)
    {
        calls.Add(call);
        return Task.CompletedTask;
    }

    static void Answer<T>(Action<T> press) where T : Script
    {
        // A popup needs a moment to appear before it can be found, and another to act on the
        // press.
        Play(1);
        press(Objects.First<T>()!);
        Play(1);
    }

    static LostSavesPopup Told() => Objects.First<LostSavesPopup>()!;

    /// <summary>
    /// Compares whole labels with the translated term, so a text with values filled in is not found
    /// this way.
    /// </summary>
    static bool IsTold(string term) => Objects.All<Label>().Exists(label => label.Text == Texts.Translate(term));
}
