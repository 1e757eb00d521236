/*
 * Plays whole sessions with a recording audio in place of the real one and checks which sounds and
 * songs reach it. StartWithEars restarts the game with fresh ears, Expect looks at the sounds of
 * one action, and ExpectMusic at the song that is left once things have settled. A check before
 * each frame runs beside all of this and fails the test when two songs overlap for longer than a
 * crossfade.
 */
namespace Game.Tests;

/// <summary>What happens in a session is heard, and each place has one piece of music.</summary>
public class HeardSessionTests : BattleTest
{
    /// <summary>Seconds in which a popup has come to rest and one piece of music has given way to the next.</summary>
    const float Glance = 1.5f, ResultShow = 4;

    /// <summary>Seconds in which the curtain alone is heard.</summary>
    const float Entrance = 2;

    /// <summary>Seconds in which one song fades out while the next fades in.</summary>
    const float Crossfade = 0.8f;

    /// <summary>
    /// Replaced on each call of StartWithEars, so it has to be read anew and not kept across such a
    /// restart.
    /// </summary>
    Ears ears = new();
    /// <summary>
    /// The last real time at which fewer than two songs were playing; the distance from it to now
    /// is the length of the overlap.
    /// </summary>
    float oneSongAt;

    public HeardSessionTests() : base(enter: false)
    {
        StartWithEars();
        // The handler reads the field and not a copy, so it follows the ears when they are
        // replaced. Real time is used because an overlap has to count in a pause too.
        BeforeFrame += () =>
        {
            if (ears.Loops.Count() < 2) oneSongAt = Clock.RealNow;
            Assert.True(Clock.RealNow - oneSongAt <= Crossfade + FrameTime, $"{string.Join(" and ", ears.Loops)} play together.");
        };
    }

    [Fact]
    public void A_won_battle_is_heard_from_the_lobby_to_the_result_and_back()
    {
        ExpectMusic("garage");
        Expect(() => Press("Play"), "click");
        Press($"{FirstLand}/Fight");
        PlayUntil(() => IsInBattle);
        ExpectMusic("forest");

        Expect(() => Conquer(() => Spawns.HasBoss), "wave-start", "hit", "pop", "pickup", "level-up", "card", "boss-curtain");
        // Expect has already played 1.5 seconds since the boss came, so by now the land's song
        // must be gone and the boss's not yet begun.
        Assert.Empty(ears.Loops);
        Play(Entrance);
        ExpectMusic("boss-forest");
        Expect(() =>
        {
            Conquer(() => ears.Heard.Contains("sounds/victory"));
            Assert.Empty(ears.Loops);
            Conquer(() => IsInLobby);
            Play(ResultShow);
        }, "victory", "coin");
        // Expect cleared the list before the boss was fought, so this covers everything up to the
        // result and allows the fanfare just once.
        Assert.Single(ears.Heard, "sounds/victory");
        ExpectMusic("result");

        PressContinue();
        ExpectMusic("garage");
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_leaves_with_loot_hears_the_result_s_own_song(bool fromGarage)
    {
        EnterBattle(FirstLand);
        NextWave();
        // One way restarts the game in the middle of the battle and declines to continue, the
        // other gives up from the pause. Both must lead to the same result and song.
        if (fromGarage) StartWithEars();
        else Hands.Tap(Key.Escape);
        Play(Glance);
        if (!fromGarage) Press("hud.giveUp");
        Play(Glance);
        // Forgets what was heard up to the popup, so that only the sounds of leaving are judged.
        ears.Heard.Clear();
        Press(fromGarage ? "ContinueGamePopup/no" : "ConfirmPopup/yes");
        PlayUntil(() => Objects.First<ResultScreen>() is not null);
        Assert.DoesNotContain("sounds/reloaded", ears.Heard);
        ExpectMusic("result");
        Play(ResultShow);
        PressContinue();
        ExpectMusic("garage");

        // Not awaited, because the stage has to be open while the music is checked and Claim is
        // pressed.
        _ = ChestStage.Present(new Prize.Robot(RobotNameType.Jackie, 1));
        ExpectMusic("garage");
        Press("Claim");
        ExpectMusic("garage");
    }

    [Fact]
    public void Blows_the_pause_and_a_defeat_are_heard()
    {
        EnterBattle("desert");
        Step();
        Assert.InRange(ears.Intensity, 0.3f, 0.6f);
        // The clock must be running as well, or the test could go on from a moment in which the
        // game stands still.
        Expect(() => Pilot.PlayUntil(() => ears.Heard.Contains("sounds/shot") && Clock.Scale > 0), "shot");
        ClearField();
        Play(3);
        Assert.InRange(ears.Intensity, 0.1f, 0.5f);

        Expect(() => Wound(0.1f), "robot-hurt");
        Assert.DoesNotContain("sounds/low-health", ears.Heard);
        // A tenth of the maximum must not bring the warning, a further eight tenths must.
        Expect(() => Wound(0.8f), "robot-hurt", "low-health");

        Expect(() => Hands.Tap(Key.Escape), "popup-open");
        ExpectMusic("desert");
        Play(15);
        Assert.InRange(ears.Intensity, 0.1f, 0.3f);
        Expect(() => Press("hud.continue"), "click");

        // Twice the maximum, so the blow is deadly whatever health is left.
        Expect(() => Wound(2), "robot-down");
        Expect(() => Pilot.PlayUntil(() => IsInLobby, mostSeconds: 30), "defeat");
        ExpectMusic("garage");
    }

    [Fact]
    public void The_song_makes_room_for_a_choice_of_cards_and_stays_however_long_one_reads()
    {
        EnterBattle("desert");
        float before = 0;
        Pilot.PlayUntil(() =>
        {
            (float last, before) = (before, ears.Intensity);
            return before > 0.5f && before == last;
        });
        using var hold = new TimelineHold(Spawns);
        var levels = Robot.Require<LeveledCharacter>();
        levels.AddXP(levels.MaxExperiencePoints);
        PlayUntil(() => Objects.First<CardChoiceView>() is not null);

        Play(5);
        // Measured against the settled value, so the test holds whatever the song's usual
        // intensity is: after five seconds it must be lower but not gone.
        Assert.InRange(ears.Intensity / before, 0.3f, 0.8f);
    }

    /// <summary>A boss of several bodies turns only once, however often his battle is left.</summary>
    [Fact]
    public void A_boss_s_song_gives_all_from_his_turn_on_also_when_the_battle_is_continued()
    {
        EnterBattle("forest-2");
        Spawns.ElapsedTime = Spawns.AllSpawnElements.OfType<BossSpawnElement>().First().StartTime;
        AwaitBossSong(ears);
        Assert.InRange(ears.Intensity, 0.3f, 0.7f);

        var body = Objects.First<CrumblingMultiBossEnemyElement>()!.Health;
        // A blow before the body can be hurt could be lost. Its whole current health is taken, and
        // the fall of this one body must already bring the full intensity.
        PlayUntil(() => body.CanTakeDamage);
        body.Damage(body.Current);
        Pilot.PlayUntil(() => ears.Intensity == 1, mostSeconds: 5);

        var later = new Ears();
        RestartIntoBattle(change: options => options with { Audio = later });
        AwaitBossSong(later);
        // Read as soon as the song is there, so a continued battle must start it at full intensity
        // and not build it up again.
        Assert.Equal(1, later.Intensity);

        void AwaitBossSong(Ears ears) => Pilot.PlayUntil(() =>
        {
            Robot.Health!.Immune = true;
            // Clears the way to the boss, but stops once he is there so that he is not killed as
            // well.
            if (!Spawns.HasBoss) Spawns.KillEnemies();
            return ears.Loops.Contains("music/boss-forest");
        }, mostSeconds: 20);
    }

    [Fact]
    public void A_refusal_and_a_new_volume_are_heard()
    {
        Expect(() => GUIManager.ShowPopupOnce(PopupType.ErrorNetworkPopup), "denied");
        Play(0.5f);
        Expect(() => Press("Ok"), "click", "popup-close");
        Play(0.5f);

        Expect(() => Press("settings"), "popup-open");
        // Opening the settings gives the slider its value without a sound; only the player's drag
        // may be heard.
        Assert.DoesNotContain("sounds/notch", ears.Heard);
        Expect(() => Drag("Sound", new(100, 0)), "notch");
    }

    void StartWithEars() => RestartGame(change: options => options with { Audio = ears = new() });

    /// <summary>
    /// Clears the list first, so the sounds must come from the action or the 1.5 seconds after it.
    /// Their order is not checked, and others may be heard besides.
    /// </summary>
    void Expect(Action act, params string[] sounds)
    {
        ears.Heard.Clear();
        act();
        Play(Glance);
        Assert.All(sounds, sound => Assert.Contains($"sounds/{sound}", ears.Heard));
    }

    void ExpectMusic(string name)
    {
        // Longer than a crossfade, so the old song has had time to go before a single one is
        // demanded.
        Play(Glance);
        Assert.Equal($"music/{name}", Assert.Single(ears.Loops));
    }

    /// <summary>
    /// The share is one of maximum health, not of what is left. It waits until damage is possible,
    /// since the robot may be protected for a while.
    /// </summary>
    static void Wound(float share)
    {
        var health = Robot.Health!;
        PlayUntil(() => health.CanTakeDamage);
        health.Damage(share * health.Maximum);
    }

    /// <summary>From the first card on, enemies fall as they come, so that no tuning decides the battle.</summary>
    void Conquer(Func<bool> done) => Pilot.PlayUntil(() =>
    {
        // Asked before the battle check, so a condition that comes true only in the lobby can
        // still end the wait.
        if (done()) return true;
        if (!IsInBattle) return false;

        Robot.Health!.Immune = true;
        // Waits for the second level, so the first level-up is earned by real fighting and its
        // sounds can be heard. The enemies are copied to a list because a kill may change the
        // collection.
        if (Clock.Scale > 0 && LeveledCharacter.XpLevel > 1) Spawns.EntityCounter.AliveEntities.ToList().ForEach(enemy => enemy.Kill());
        return false;
    });
}
