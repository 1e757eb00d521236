/*
 * Lists samples of what a player meets in and after a battle: popups over a running battle, whole
 * scenes, and result screens. A scene's function drives the real game into the wanted state, waits
 * until the view is there and returns a script of it. The functions build on one another: Fall
 * goes through TakeLastBlow, which goes through EnterLand. Steps given by Then carry on from the
 * state that the opening function left, so they rely on its view being open. The result samples
 * play nothing and store an outcome in the profile instead.
 */
using ActionKit;
using Game;

namespace Harness;

public sealed class BattleSamples : SampleArea
{
    /// <summary>In which the first wave has announced itself.</summary>
    const float SecondsOfGreeting = 5;

    public override Sample[] Samples =>
    [
        Sample.Popup("settings-in-battle", PopupType.SettingsInGamePopup).InBattle(),
        Sample.Popup("game-description", PopupType.GameDescriptionPopup).InBattle().Settling(2),
        Sample.Popup("wave-break", PopupType.WaveCardsChoiceSplash).InBattle().OpenedBy(EndFirstWave).Settling(3).IgnoringEscape(),
        Sample.Popup("wave-break-hurt", PopupType.WaveCardsChoiceSplash).InBattle().OpenedBy(EndFirstWaveHurt).Settling(3).IgnoringEscape(),
        Sample.Popup("wave-break-without-ads", PopupType.WaveCardsChoiceSplash).InBattle().Given(_ => AdErrand.Ads.SetNoAds()).OpenedBy(EndFirstWaveHurt)
            .Settling(3).IgnoringEscape(),
        Sample.Popup<MadnessRoulettePopup>("madness-roulette", PopupType.MadnessRoulettePopup, popup => popup.Initialize(
            available: [MadnessModifier.Kamikaze, MadnessModifier.Nemesis, MadnessModifier.Vertigo, MadnessModifier.Wormageddon],
            applied: [MadnessModifier.Darkness, MadnessModifier.Storm])).InBattle().Settling(4.2f),
        Sample.Popup<BoosterChoicePopup>("boosters", PopupType.BoosterChoicePopup, Offer(cards => cards.Take(3), isFree: true)).InBattle(),
        Sample.Popup<BoosterChoicePopup>("boosters-for-video", PopupType.BoosterChoicePopup, Offer(cards => cards.TakeLast(3), isFree: false))
            .InBattle(),
        Sample.Popup("faster-battle", PopupType.GameplaySpeedupPopup).InBattle(),
        Sample.Popup("lesson-movement", PopupType.MovementTutorialPopup).InBattle(),
        Sample.Popup("lesson-skill", PopupType.RobotSkillTutorialPopup).InBattle(),
        Sample.Scene("hud", () => ShowHud(BattleTest.FirstLand)),
        Sample.Scene("hud-escort", () => ShowHud("escort-1")).Settling(5),
        Sample.Scene("boss", MeetBoss).Settling(1),
        Sample.Scene("cards", LevelUp).Settling(2),
        TutorialSamples.FirstSteps(Sample.Scene("cards-newcomer", LevelUp).Then(TakeCards).Settling(2)),
        Sample.Scene("cards-reroll", LevelUp).Then(TakeCards).Settling(2),
        Sample.Scene("pause", PauseLand),
        Sample.Scene("pause-leaving", AskToLeave).HeedingEscape(),
        Sample.Scene("last-blow", TakeLastBlow),
        Sample.Scene("death", Fall),
        Sample.Scene("death-again", Fall).Then(FallAgain).Settling(2),
        Sample.Scene("death-paid", FallInSecondWave).Then(GiveUp).Settling(2),
        Sample.Scene("death-free", Fall).Given(_ => SelectReviver()),
        Sample.Scene("dungeon-pause", PauseDungeon),
        Sample.Scene("base", EnterBase),
        Sample.Scene("base-fallen", LoseBase),
        Sample.Screen("result", ScreenType.Result, GameState.Result).Given(StoreVictory).Settling(4),
        Sample.Screen("result-robot", ScreenType.Result, GameState.Result).Given(StoreRobot).Settling(4),
        Sample.Screen("result-left", ScreenType.Result, GameState.Result).Given(StoreDefeat).Settling(4),
    ];

    /// <summary>
    /// Returns an action that reads the booster table only when the popup is set up, because the
    /// BoosterController has to exist by then. One sample takes the first three cards and the other
    /// the last three, so they differ fully if the table holds six or more.
    /// </summary>
    static Action<BoosterChoicePopup> Offer(Func<IEnumerable<BoosterCard>, IEnumerable<BoosterCard>> choose, bool isFree) => view =>
        view.Initialize(new([.. choose(Objects.First<BoosterController>()!.BoosterConfig.Cards)], BoostersLeft: 3, isFree));

    /// <summary>
    /// Repeats its work at each poll until the stage index has passed 0, so enemies that appear
    /// between two polls are killed too. It needs a battle with at least two waves. The stage
    /// argument is not used, which lets FallInSecondWave pass null.
    /// </summary>
    static Task EndFirstWave(SampleStage stage) => Tasks.Until(() =>
    {
        var spawns = BattleTest.Spawns;
        if (spawns.CurrentStageIndex > 0) return true;
        // The list is a copy, so a kill that changes AliveEntities can't disturb the loop.
        spawns.EntityCounter.AliveEntities.ToList().ForEach(enemy => enemy.Kill());
        // Puts the clock of the waves one frame past the start of the second: if that starts at 30
        // seconds, the time becomes 30 plus one frame.
        spawns.ElapsedTime = spawns.GetWaves()[1].StartTime + EngineTest.FrameTime;
        return false;
    });

    static Task EndFirstWaveHurt(SampleStage stage)
    {
        // Leaves 40 percent of the current health, 40 of 100 for example, before the wave ends, so
        // that the break opens on a hurt robot.
        BattleTest.Robot.Health!.Current *= 0.4f;
        return EndFirstWave(stage);
    }

    static async Task<Script> ShowHud(string location)
    {
        await EnterLand(location);
        return Objects.First<LeveledXPBar>()!;
    }

    static async Task<Script> MeetBoss()
    {
        await EnterLand();
        // Lets the first wave's greeting pass before the boss comes.
        await Tasks.Delay(SecondsOfGreeting);
        BattleTest.SpawnBoss();
        // Spawning alone is not enough: the curtain is looked up only once the game counts as
        // being in the boss fight.
        await Tasks.Until(() => BattleTest.States.CurrentGameplayState == GameplayStatesType.BossFight);
        return Objects.First<BossCurtain>()!;
    }

    static async Task<Script> LevelUp()
    {
        await EnterLand();
        var levels = BattleTest.Robot.Require<LeveledCharacter>();
        // Grants a whole level's worth at once, so the cards come up however little experience was
        // gathered before.
        levels.AddXP(levels.MaxExperiencePoints);
        await Tasks.Until(() => Objects.First<CardChoiceView>() is not null);
        return Objects.First<CardChoiceView>()!;
    }

    /// <summary>The first levels of a land offer what it brings, and no other cards.</summary>
    static async Task TakeCards(SampleStage stage)
    {
        // The same view serves for each level, hidden and shown again, so it is fetched once.
        // LevelUp must have opened it. Four rounds take the cards of four levels and leave the
        // fifth choice open.
        var choice = Objects.First<CardChoiceView>()!;
        for (int level = 0; level < 4; level++)
        {
            // The pattern also fails on an empty list, so this waits both for the cards to exist
            // and for the first to be within reach.
            await Tasks.Until(() => choice.Elements is [{ Button.IsReachable: true }, ..]);
            choice.Elements[0].Button.Clicked.Raise();
            // Without this wait the one at the end of the round could pass at once on the old
            // choice, still on show.
            await Tasks.Until(() => !choice.Object.Active);
            var levels = BattleTest.Robot.Require<LeveledCharacter>();
            levels.AddXP(levels.MaxExperiencePoints);
            await Tasks.Until(() => choice.Object.Active);
        }
    }

    static async Task<Script> PauseLand()
    {
        await EnterLand();
        GameManager.Instance!.RequestPause();
        await Tasks.Until(() => Objects.First<PauseSplash>() is not null);
        return Objects.First<PauseSplash>()!;
    }

    static async Task<Script> AskToLeave()
    {
        // The cast holds because PauseLand returns the PauseSplash itself.
        var pause = (PauseSplash)await PauseLand();
        pause.GiveUpButton.Require<Button>().Clicked.Raise();
        await Tasks.Until(() => Objects.First<ConfirmPopup>() is not null);
        return Objects.First<ConfirmPopup>()!;
    }

    /// <summary>Jackie, whose last star revives her once.</summary>
    static void SelectReviver()
    {
        // Has to run before the land is entered, since EnterLand hands the selected robot to the
        // run.
        Controller<RobotsModelController>().UnlockRobot(RobotNameType.Jackie);
        Controller<RobotsModelController>().IncreaseAbilityStars(RobotNameType.Jackie, 4);
        Manager<GarageManager>().UpdateGarageVehicle(RobotNameType.Jackie);
    }

    static async Task<Script> TakeLastBlow()
    {
        await EnterLand();
        // The blow needs an enemy to come from and a robot that can be hurt already.
        await Tasks.Until(() => Objects.First<EnemyTypeMarker>() is not null && BattleTest.Robot.Health!.CanTakeDamage);
        // The greatest float outweighs whatever health the robot has.
        BattleTest.Robot.Health!.Damage(float.MaxValue, Objects.First<EnemyTypeMarker>()!.Object);
        // Looked up without a wait, so LastBlow has to be there as soon as Damage returns.
        return Objects.First<LastBlow>()!;
    }

    static async Task<Script> Fall()
    {
        await TakeLastBlow();
        await Tasks.Until(() => Objects.First<Deathsplash>() is not null);
        return Objects.First<Deathsplash>()!;
    }

    static async Task<Script> FallInSecondWave()
    {
        await EnterLand();
        // Waits for the first stage to begin, so that there is a wave to end.
        await Tasks.Until(() => BattleTest.Spawns.CurrentStageIndex >= 0);
        await EndFirstWave(null!);
        // A missing splash fails the pattern as well, so this covers both its arrival and the
        // moment it takes touches.
        await Tasks.Until(() => Objects.First<WaveCardsChoiceSplash>() is { Controls.TakesTouches: true });
        Objects.First<WaveCardsChoiceSplash>()!.ContinueButtonWithoutReward();
        // Time must run at full speed again and the robot be open to harm before it is killed.
        await Tasks.Until(() => Clock.Scale == 1 && BattleTest.Robot.Health!.CanTakeDamage);
        BattleTest.Robot.Health!.Kill();
        await Tasks.Until(() => Objects.First<Deathsplash>() is not null);
        return Objects.First<Deathsplash>()!;
    }

    static async Task GiveUp(SampleStage stage)
    {
        stage.Press("hud.leave");
        await Tasks.RealDelay(1);
    }

    /// <summary>The advertisement has served: only gems revive now.</summary>
    static async Task FallAgain(SampleStage stage)
    {
        stage.Press("Advertisement");
        // Being alive again is not enough; the second kill waits until the revived robot can take
        // damage.
        await Tasks.Until(() => !BattleTest.Robot.IsDead && BattleTest.Robot.Health!.CanTakeDamage);
        BattleTest.Robot.Health!.Kill();
        await Tasks.Until(() => Objects.First<Deathsplash>() is not null);
    }

    static async Task EnterLand(string location = BattleTest.FirstLand)
    {
        // The robot is set before the switch, so the battle starts with the one selected in the
        // profile. The method returns only when loading is over and a player exists, which its
        // callers need for BattleTest.Robot.
        CurrentRun.Controller.SetRobot(Manager<VehicleManager>().GetSelectedRobot());
        await GameTest.SwitchToBattle(location);
        await Tasks.Until(() => !Manager<ApplicationManager>().IsLoading && LevelManager.Player is not null);
    }

    static async Task<Script> PauseDungeon()
    {
        await Manager<ApplicationManager>().SwitchToScene(ExcursionScenes.Dungeon);
        GameManager.Instance!.RequestPause();
        await Tasks.Until(() => Objects.First<ExcursionPause>() is not null);
        return Objects.First<ExcursionPause>()!;
    }

    static async Task<Script> EnterBase()
    {
        await Manager<ApplicationManager>().SwitchToScene(ExcursionScenes.SphereBase);
        return Objects.First<ShieldStatus>()!;
    }

    static async Task<Script> LoseBase()
    {
        await EnterBase();
        Objects.First<SphereShield>()!.Health!.Kill();
        var splash = Objects.First<Excursion>()!.DefeatSplash!;
        // The splash is already held by the Excursion, so the wait is for it to become active, not
        // for it to be made.
        await Tasks.Until(() => splash.Object.ActiveInScene);
        // That which turns the canvas with the window.
        return splash.UiRect.Canvas!.Require<Script>();
    }

    static void StoreVictory(SampleStage stage)
    {
        // Wins, kills and result are all stored before the screen opens, since no battle is played
        // to produce them.
        stage.WinLands(3);
        Fell((ConcreteEnemyType.Cactus, 380), (ConcreteEnemyType.Spider, 219), (ConcreteEnemyType.BigCactus, 21),
            (ConcreteEnemyType.ChampionCactus, 3), (ConcreteEnemyType.SandSnake, 1));
        Controller<MatchResultModelController>().SetResultData(new()
        {
            LocationID = "desert",
            GameExitType = GameExitType.Win,
            Loot = [new(EarnedReward.Coins, 800), new(EarnedReward.Trophy, 13), new(EarnedReward.Gems, 20)],
        });
    }

    /// <summary>The first robot that a land brings.</summary>
    static void StoreRobot(SampleStage stage)
    {
        stage.WinLands(2);
        Fell((ConcreteEnemyType.Ghost, 402), (ConcreteEnemyType.Skeleton, 318), (ConcreteEnemyType.Reaper, 1));
        Controller<MatchResultModelController>().SetResultData(new()
        {
            LocationID = "graveyard",
            GameExitType = GameExitType.Win,
            Loot = [new(EarnedReward.Coins, 960), new(EarnedReward.Trophy, 15), new(EarnedReward.Gems, 20)],
        });
    }

    /// <summary>Left before the first wave was over.</summary>
    static void StoreDefeat(SampleStage stage)
    {
        stage.WinLands(2);
        Fell((ConcreteEnemyType.Ghost, 31), (ConcreteEnemyType.Skeleton, 24), (ConcreteEnemyType.Spider, 7));
        // Sets no loot, unlike the two victories.
        Controller<MatchResultModelController>().SetResultData(new() { LocationID = "graveyard", GameExitType = GameExitType.LeaveLocation });
    }

    static void Fell(params (ConcreteEnemyType Enemy, int Kills)[] fallen)
    {
        var album = Controller<BestiaryEnemyKillsModelController>();
        // Books all kills under the first tier, whatever the enemy.
        foreach (var (enemy, kills) in fallen) album.AddEnemyKills(new(TierType.Tier1, enemy), kills);
    }
}
