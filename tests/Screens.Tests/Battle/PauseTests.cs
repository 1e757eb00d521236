/*
 * Checks what a pause does to a battle: which keys open and leave it, that time stands still, what
 * its page says, and how leaving or continuing a saved battle goes on from there. The base class
 * has entered a battle before each test. The tests act through Hands.Tap or Press, then play a
 * moment so that pages can open or close before they are looked at. A stopped battle shows in a
 * Clock.Scale of 0 or in a Spawns.ElapsedTime that no longer grows.
 */
using ActionKit;

namespace Screens.Tests;

public class PauseTests : HudTest
{
    [Theory]
    [InlineData(Key.Escape, Key.Escape)]
    [InlineData(Key.PadStart, Key.PadEast)]
    [InlineData(Key.P, Key.Enter)]
    public void Keys_pause_and_go_on(Key pause, params Key[] resume)
    {
        Hands.Tap(pause);
        Play(0.5f);
        Assert.Equal(0, Clock.Scale);
        foreach (var key in resume)
        {
            Hands.Tap(key);
            Play(0.5f);
        }
        Assert.Equal((1, false), (Clock.Scale, GameManager.Instance!.Paused));
    }

    [Fact]
    public void Escape_pressed_twice_in_a_row_is_back_in_the_fight_whatever_the_hands_steer()
    {
        // W stays held throughout, so both presses of Escape must count while the robot is being
        // steered.
        Hands.Hold(Key.W);
        Play(0.5f);
        Hands.Tap(Key.Escape);
        Play(0.2f);
        Assert.True(GameManager.Instance!.Paused);
        Hands.Tap(Key.Escape);
        Play(0.2f);
        Assert.False(GameManager.Instance!.Paused);
    }

    [Fact]
    public void The_pause_page_shows_while_another_window_has_the_focus()
    {
        Play(1);
        float before = Clock.Now;
        Hands.Hold(Key.Escape);
        App.SetFocus(false);
        // Ten rounds of 0.04 make 0.4 seconds without focus. The page must be fully faded in by
        // then, though the game clock has not moved, so its fading cannot depend on that clock.
        for (int i = 0; i < 10; i++) Loop.Linger(0.04f);
        Assert.Equal((1, before), (Objects.First<PauseSplash>()?.Get<UiGroup>()?.Alpha, Clock.Now));
    }

    [Fact]
    public void The_land_the_wave_and_the_boss_are_renamed_when_the_language_changes_in_a_pause()
    {
        SpawnBoss();
        // The boss's entrance must be over and the clock running before Escape is tapped.
        PlayUntil(() => Objects.First<BossBar>() is { ProgressBar.Object.Active: true } && Clock.Scale > 0);
        Hands.Tap(Key.Escape);
        Play(1);
        // The labels are fetched before the language changes, because these very objects must take
        // the new words. The last two are searched among inactive objects as well, in case the
        // pause hides them.
        Label[] names =
        [
            Objects.First<PauseSplash>()!.LocationTitleText,
            Objects.First<LevelTimerController>(inactiveToo: true)!.WaveText!,
            Objects.First<BossBar>(inactiveToo: true)!.BossName,
        ];

        Press("hud.settings");
        Play(1);
        Press("Language");
        Play(0.5f);
        Press("Russian");

        Assert.All(names, name => Assert.Matches(@"^\p{IsCyrillic}", name.Text));
    }

    [Fact]
    public void The_skill_keeps_its_own_colour_when_the_battle_has_been_saved()
    {
        var fresh = SkillColour();
        Objects.First<LevelSaver>()!.Save();
        // Compares the sprite object itself, so an equal-looking copy would fail.
        Assert.Same(fresh, SkillColour());
    }

    [Fact]
    public void A_continued_battle_waits_until_the_player_has_looked_about()
    {
        Play(3);
        RestartIntoBattle(waits: true);
        // Noted right after the restart. While the battle waits, the wave time may differ from it
        // by two frames at most, and only hud.continue lets it grow.
        float since = Spawns.ElapsedTime;
        PlayUntil(() => IsInBattle);
        Play(1);
        Assert.Equal(0, Clock.Scale);
        Assert.Equal(since, Spawns.ElapsedTime, 2 * FrameTime);

        Press("hud.continue");
        Play(1);
        Assert.True(Spawns.ElapsedTime > since + 0.5f);
    }

    [Fact]
    public void The_random_land_keeps_its_name_in_the_pause_the_question_and_the_result()
    {
        CurrentRun.Controller.IsRandomLocation = true;
        Play(1);
        Spawns.CurrentStageIndex = 1;
        Hands.Tap(Key.Escape);
        Play(0.5f);
        Assert.True(IsNamed());

        // Restarted with the pause still open, so the name must also survive the save. Declining
        // the question leads on to the result.
        RestartGame();
        PlayUntil(() => Objects.First<ContinueGamePopup>() is { IsHidden: false });
        Assert.Contains(Name, Objects.First<ContinueGamePopup>()!.Description.Text);
        Press("ContinueGamePopup/no");
        PlayUntil(() => Objects.First<ResultScreen>() is not null);
        Play(0.5f);
        Assert.True(IsNamed());

        static bool IsNamed() => Objects.All<Label>().Exists(label => label.Text == Name);
    }

    [Fact]
    public void Only_who_has_survived_a_wave_is_promised_loot_for_leaving()
    {
        Assert.Equal("Give up", WayOut());
        ReachWaveBreak();
        Objects.First<WaveCardsChoiceSplash>()!.ContinueButtonWithoutReward();
        PlayUntil(() => Clock.Scale == 1);
        Assert.Equal("Leave with loot", WayOut());

        // Opens the pause, reads the button and closes the pause again, so the battle runs on
        // between the two readings.
        string WayOut()
        {
            Hands.Tap(Key.Escape);
            Play(0.5f);
            string words = Objects.First<PauseSplash>()!.GiveUpButton.InChildren<Label>()!.Text;
            Press("hud.continue");
            Play(0.5f);
            return words;
        }
    }

    [Fact]
    public void Leaving_asks_first_and_whoever_stays_is_back_at_the_pause()
    {
        ReachWaveBreak();
        Objects.First<WaveCardsChoiceSplash>()!.ContinueButtonWithoutReward();
        Play(1);
        foreach (string answer in new[] { "ConfirmPopup/no", "ConfirmPopup/yes" })
        {
            // After the first answer, no, the pause page is already there, and Escape would close
            // it.
            if (Objects.First<PauseSplash>() is null) Hands.Tap(Key.Escape);
            Play(0.5f);
            Press("hud.giveUp");
            Play(0.5f);
            // Pressing hud.giveUp alone decides nothing: until the question is answered there is
            // no exit and the clock stands.
            Assert.Equal((null, 0), (Outcome.ExitType, Clock.Scale));
            Assert.Equal(Texts.Translate("hud.leave.withLoot"), Objects.First<ConfirmPopup>()!.Description.Text);
            Press(answer);
            Play(0.5f);
        }
        PlayUntil(() => Application.CurrentGameState == GameState.Result);
    }

    [Theory]
    [InlineData(Key.Space)]
    [InlineData(Key.Enter)]
    public void Whoever_has_gone_to_the_leaving_is_asked_by_either_key(Key press)
    {
        Hands.Tap(Key.W);
        Hands.Tap(Key.Escape);
        Play(1.5f);
        Hands.Tap(Key.S);
        Play(0.3f);
        Hands.Tap(Key.D);
        Play(0.3f);
        // Makes sure that S and D have moved the focus to the button, or the key below would prove
        // nothing.
        Assert.Equal("hud.giveUp", Focus.Current?.Object.Name);
        Hands.Tap(press);
        Play(0.5f);
        // No wave has been survived here, so the question promises nothing.
        Assert.Equal(Texts.Translate("hud.leave.withNothing"), Objects.First<ConfirmPopup>()?.Description.Text);
    }

    [Fact]
    public void Nothing_is_won_behind_a_robot_that_fell_as_the_pause_was_pressed()
    {
        SpawnBoss();
        PlayUntil(() => States is { CurrentLivingBoss: not null, CurrentGameplayState: GameplayStatesType.Gameplay });
        KillEnemies();
        // The pause and the death fall together, with no frame between them. After hud.continue
        // the wave time must stay exactly where it was until the death splash comes.
        Hands.Tap(Key.Escape);
        Health.Kill();
        PlayUntil(() => Objects.First<PauseSplash>() is not null);
        Press("hud.continue");
        float fallen = Spawns.ElapsedTime;
        PlayUntil(() => Death is not null);
        Assert.Equal(fallen, Spawns.ElapsedTime);
    }

    [Fact]
    public void A_page_that_stops_the_battle_as_a_boss_falls_stops_it_until_it_is_left()
    {
        SpawnBoss();
        PlayUntil(() => States is { CurrentLivingBoss: not null, CurrentGameplayState: GameplayStatesType.Gameplay });
        KillEnemies();
        // Right after a boss's fall the battle is in a state of its own. A page opened then must
        // hold the clock at 0 until Back is pressed.
        PlayUntil(() => States.CurrentGameplayState == GameplayStatesType.PostBossFight);
        GUIManager.ShowPopupOnce(PopupType.GameDescriptionPopup);
        Play(1.5f);
        Assert.Equal(0, Clock.Scale);
        Press("Back");
        Play(0.5f);
        Assert.Equal(1, Clock.Scale);
    }

    [Theory]
    [InlineData(RobotNameType.Rocky, "Press it, or hold to aim")]
    [InlineData(RobotNameType.Spectre, "Press it: it strikes at once")]
    public void Only_a_skill_that_can_be_aimed_is_said_to_be(RobotNameType robot, string words)
    {
        // The base class has already entered a battle, so it is left and entered again with the
        // robot in question.
        ReturnToLobby();
        EnterBattle(FirstLand, robot);
        Hands.Tap(Key.Escape);
        Play(0.5f);
        Assert.Contains(Objects.All<Label>(), label => label.Text == words);
    }

    /// <summary>
    /// The tests expect a random land to go by the name of the last entry in the list.
    /// </summary>
    static string Name => Manager<LandsManager>().All[^1].Name;

    /// <summary>
    /// Opens the pause, takes the background of the first skill card and closes the pause again, so
    /// it can be called before and after a save.
    /// </summary>
    Sprite? SkillColour()
    {
        Hands.Tap(Key.Escape);
        Play(0.5f);
        var skills = Objects.First<PauseAppliedCardsView>()!.WeaponAbilitiesContainer;
        var colour = skills.AbilityContainerRoot.Children[0].Require<AbilityCardIcon>().Background.Sprite;
        Press("hud.continue");
        Play(0.5f);
        return colour;
    }
}
