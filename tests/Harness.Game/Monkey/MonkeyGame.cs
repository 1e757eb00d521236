/*
 * Lets a seeded random player loose on the whole game and fails the test at the first fault. The
 * constructor hands out the wealth, restarts the game and sets out for the chosen ground; Play
 * then mixes the monkey's deeds with meddling and ambushes, and at last finds the way back to the
 * lobby. Watch is where the frames between deeds pass: after each it reads the log and lets the
 * warden and the ledger look. They all report through Complain, which adds the last deeds of the
 * story. One dice serves every choice, so one draw more or less changes all that follows.
 */
using ActionKit;
using Content;
using Game;
using Xunit;

namespace Harness;

/// <summary>Where a random player begins.</summary>
public enum Ground { Lobby, Land, Madness, Endless, Escort, Dungeon, Base }

/// <summary>A player who does everything wrong, on a machine that does too. One seed always plays the same game.</summary>
public sealed class MonkeyGame : BattleTest
{
    /// <summary>Frames after a deed.</summary>
    static readonly int[] Gaps = [0, 0, 1, 3, 10, 20, 45, 90];
    static readonly float[] OddFrames = [0, 0.0001f, 0.004f, 0.033f, 0.1f, 0.3f, 5];
    /// <summary>
    /// Hours by which the wall clock jumps, from minutes up to 40 days ahead, and as far as 400
    /// days back.
    /// </summary>
    static readonly double[] LeapHours = [0.2, 1, 12, 24, 24 * 8, 24 * 40, -0.5, -24, -24 * 400];
    /// <summary>
    /// Names of buttons that lead onwards. Answer picks at random among those on offer, so their
    /// order here means nothing.
    /// </summary>
    static readonly string[] Answers =
    [
        "Close", "Claim", "no", "Continue", "tab.lobby", "Reel1",
        "hud.continue", "startWave", "Card", "PlainContinue", "BringItOn", "hud.revive.free", "hud.leave", "hud.toGarage", "hud.claim",
    ];

    /// <summary>What the log may say after a kill.</summary>
    static readonly string[] KillNotes = ["The disk was cut off.", "A save that was interrupted has been finished."];

    /// <summary>All that the log says while nothing is wrong: it is no diary. The last two answer whoever asks.</summary>
    static readonly string[] News = [ApplicationManager.ReadyLine, "[MegaChestCheat]", "[ReviewManager]"];

    /// <summary>Popups to which no button leads; some have no type. One stops the time, so only a battle shows it.</summary>
    static readonly PopupType[] Unlinked =
    [
        PopupType.NoAdvertisingPopup, PopupType.RateUsPopup, PopupType.CheatScreenPopup, PopupType.LanguageSettingsPopup,
        PopupType.RemoveAdsOffer, PopupType.SeasonPopup, PopupType.ArcadeInfoPopup, PopupType.ForceShieldInfoPopup, PopupType.RogueLikeInfoPopup,
    ];
    static readonly string[] UnlinkedAddresses = [EquipmentElementDescriptionPopup.Address, TutorialTrophyPopup.Address];

    /// <summary>Seconds that are left out of the battle after each wipe, once all is to end.</summary>
    const float Haste = 2;

    readonly List<string> story = [];
    readonly Warden warden;
    readonly Ledger ledger;
    readonly Random dice;
    readonly Monkey monkey;
    /// <summary>
    /// Real seconds that have passed in Watch. Fight and ComeToSenses measure their time limits by
    /// it.
    /// </summary>
    float played;
    bool stutters;

    public MonkeyGame(int seed, Wealth wealth = Wealth.None, Ground ground = Ground.Lobby)
        : base(enter: false, keepsFirstGift: true, catalogue: GameContent.Catalogue().WithShelf())
    {
        (warden, ledger, dice) = (new(Complain), new(Complain), new(seed));
        // The monkey gets this class's own Watch and Tell, so the frames within its deeds are
        // checked too and its deeds stand in the same story.
        monkey = new Monkey(Hands, dice, Watch, Tell);
        try
        {
            wealth.Give(dice);
            OpensCalendar = true;
            RestartGame(change: options =>
            {
                // Give leaves such a player untouched; the old files are all the wealth there is.
                if (wealth == Wealth.Old) OldFiles().WriteTo(DataFolder);
                return options with { Seed = seed };
            });
            SetOut(ground);
        }
        catch
        {
            // Whoever calls a constructor that throws gets no object to dispose of, so it has to
            // clean up by itself.
            Dispose();
            throw;
        }
    }

    /// <inheritdoc cref="Warden.Seen"/>
    public IReadOnlySet<string> Seen => warden.Seen;

    /// <summary>At the end, however it was left, the battle can be fought to its end and the lobby reached.</summary>
    public void Play(int deeds)
    {
        for (int deed = 0; deed < deeds; deed++)
        {
            // Of 60 deeds about ten have some meddling before them, and about three an ambush
            // after them.
            if (dice.Next(6) == 0) Meddle();
            monkey.Act();
            if (dice.Next(20) == 0) Ambush();
            Watch(Any(Gaps));
        }
        ComeToSenses();
    }

    static SavedFiles OldFiles()
    {
        var files = SavedFiles.Golden();
        // Its battle is only an example, and no version could continue it.
        files.Remove("Models/ZElvoGames.PlayerProfile.Models.LoadedLevelModel");
        return files;
    }

    /// <summary>
    /// The "or" belongs to the pattern, so loading rules out both scenes.
    /// </summary>
    static bool IsOnExcursion => !Application.IsLoading && Scenes.Active.Address is ExcursionScenes.Dungeon or ExcursionScenes.SphereBase;

    T Any<T>(IReadOnlyList<T> things) => things[dice.Next(things.Count)];

    void Tell(string deed)
    {
        // Each popup brings its own leading space, so an entry reads like "812 Lobby loading:
        // focus", or has nothing between state and colon.
        string place = string.Concat(Objects.All<GUIPopup>().Select(popup => $" {popup.Type}"));
        if (Application.IsLoading) place = " loading";
        story.Add($"{Clock.Frame} {Application.CurrentGameState}{place}: {deed}");
    }

    /// <summary>
    /// Does not return, since Assert.Fail throws. ComeToSenses relies on that to get out of its
    /// loop.
    /// </summary>
    void Complain(string fault)
    {
        // Once is enough.
        Lines.Clear();
        Assert.Fail($"{fault}\nAfter {played:0} s:\n{string.Join('\n', story.TakeLast(25))}");
    }

    void Watch(int frames)
    {
        for (int i = 0; i < frames; i++)
        {
            // While the machine stutters, about one frame in three has an odd length, from no time
            // at all to five seconds. The dice are not touched otherwise.
            Step(seconds: stutters && dice.Next(3) == 0 ? Any(OddFrames) : FrameTime);
            played += Clock.RealDelta;
            // The wall clock is moved along by hand, by the same real time as the frame took.
            WallClock.Advance(TimeSpan.FromSeconds(Clock.RealDelta));
            // An Info line is a fault too unless it starts with one of the News, so a new harmless
            // message must be added there.
            if (Lines.Find(line => line.Level > LogLevel.Info || !News.Any(line.Text.StartsWith)) is { } bad) Complain($"{bad}");
            Lines.Clear();
            // The log has been read by now; only the looks at the game are left out while it has
            // no state yet.
            if (Application.CurrentGameState == GameState.None) continue;
            warden.Look();
            if (GUIManager.IsPopupOpen(PopupType.CheatScreenPopup)) ledger.Forget();
            ledger.Look(Application.CurrentGameState);
        }
    }

    /// <summary>Past the lobby, and for nothing.</summary>
    void SetOut(Ground ground)
    {
        Tell($"off to {ground}");
        // A battle that was left can still be continued after an excursion.
        if (ground is not (Ground.Lobby or Ground.Dungeon or Ground.Base))
            (CurrentRun.Record.MadnessMode, CurrentRun.Controller.IsRandomLocation) = (ground == Ground.Madness, false);
        // The lobby has no case, for the player is there already. Land and Madness share one, as
        // they differ only in the mode set above.
        switch (ground)
        {
            case Ground.Land or Ground.Madness:
                EnterBattle(Any([.. LandLevels.ByLocation.Keys]), withBoosters: true);
                break;
            case Ground.Endless:
                EnterBattle(GameLocations.Endless, withBoosters: true);
                break;
            case Ground.Escort:
                var escort = Manager<EscortModeManager>();
                escort.SelectedMissionIndex = dice.Next(escort.Config.Missions.Count);
                EnterBattle(escort.GetMission(escort.SelectedMissionIndex).LocationId, withBoosters: true);
                break;
            case Ground.Dungeon or Ground.Base:
                Assert.True(Finish(Application.SwitchToScene(ground == Ground.Base ? ExcursionScenes.SphereBase : ExcursionScenes.Dungeon)));
                break;
        }
        ledger.Forget();
    }

    void Meddle()
    {
        // A number whose condition fails falls through to the next case that fits, so the order of
        // the cases matters. A 10 hastens a running battle, hunts on an excursion, fights in a
        // battle that stands still, and shows a popup in a free lobby; with none of these it does
        // nothing.
        switch (dice.Next(40))
        {
            case 0: StartAgain(killed: dice.Next(2) == 0); break;
            case < 4: LeaveWindow(); break;
            case < 6: Leap(); break;
            case 6: stutters = !stutters; break;
            case 7: App.NetworkReachable = !App.NetworkReachable; break;
            case < 24 when IsInBattle && Clock.Scale > 0: Hasten(); break;
            case < 24 when IsOnExcursion: Hunt(); break;
            case < 30 when IsInBattle: Fight(); break;
            case < 34 when IsInBattle: TryTheControls(); break;
            // What an advertisement pays would else reach a battle.
            case 34 when IsInLobby && Input.MutedBy is null: SetOut(Any(Enum.GetValues<Ground>())); break;
            // The popup stops the time only once, and a battle that has just gone on may start it again for its boss.
            case 35 when IsInBattle && Clock.Scale > 0 && States.TimeInState > 1:
                GUIManager.ShowPopupOnce(PopupType.GameDescriptionPopup);
                break;
            case < 14 when HasFreeView(GameState.Lobby): ShowUnlinked(); break;
            case < 30 when HasFreeView(GameState.Lobby) || HasFreeView(GameState.Equipment): TryTheWorkshop(); break;
            case >= 30 when IsInLobby: HeadForBattle(); break;
        }
    }

    // The first frames of a new state are where two things are most likely to collide.
    void Ambush()
    {
        var before = Situation();
        // Waits frame by frame until the situation changes, for 120 frames at most. If nothing has
        // changed by then, there is no ambush.
        for (int frames = 0; frames < 120 && Situation() == before; frames++) Watch(1);
        if (Situation() == before) return;
        // Strikes in the very frame of the change or up to two later.
        Watch(dice.Next(3));
        switch (dice.Next(6))
        {
            case 0: StartAgain(killed: false); break;
            case 1: LeaveWindow(); break;
            case 2 or 3 when IsInBattle && Clock.Scale > 0: Hasten(); break;
            // Also takes a 2 or 3 when no battle is running.
            default: monkey.Act(); break;
        }

        // The number of focus scopes is part of it, so one that opens or closes counts as a change
        // even if the game's state stays the same.
        static (GameState, bool, GameplayStatesType?, int) Situation() => (Application.CurrentGameState, Application.IsLoading,
            IsInBattle ? States.CurrentGameplayState : null, Objects.All<FocusScope>().Count);
    }

    void StartAgain(bool killed)
    {
        Tell(killed ? "killed" : "quit");
        // Comes first, while the game that may hold such a change is still there.
        LookForUnmarkedChange();
        if (killed) Disk.ChangesLeft = -1;
        if (killed) ledger.ExpectPast();
        else ledger.ExpectAll();
        // The new seed comes from the dice, so even the games after a restart follow from the
        // first seed.
        Restart(options => options with { Seed = dice.Next() });
        // Must be done before the next Watch, which would take these notes for faults. After an
        // orderly quit they are left in, and so do count as faults.
        if (killed) Lines.RemoveAll(line => KillNotes.Any(line.Text.Contains));
        BeginStart();
    }

    void LookForUnmarkedChange()
    {
        if (UnmarkedChange.Find() is { } change) Complain(change);
    }

    void LeaveWindow()
    {
        Tell("focus");
        App.SetFocus(false);
        // Time may jump, and the game may even start anew, while the window has no focus. Without
        // either no frame passes in between, so the focus is lost and regained at once.
        if (dice.Next(3) == 0) Leap();
        if (dice.Next(10) == 0) StartAgain(killed: false);
        App.SetFocus(true);
    }

    void Leap()
    {
        double hours = Any(LeapHours);
        Tell($"{hours} hours later");
        // Only the wall clock jumps. Neither the frame clock nor the seconds played move, so no
        // time limit here runs out.
        WallClock.AdjustTime(WallClock.GetUtcNow().AddHours(hours));
    }

    // What a long battle brings about one by one comes here early, and often within one frame.
    void Hasten()
    {
        // All three are drawn before anything happens, so the story tells the whole plan even if
        // its first step fails. Death has a chance of one in three with a boss about, else one in
        // 25.
        bool wipes = dice.Next(3) > 0, rises = dice.Next(4) == 0, dies = dice.Next(Spawns.HasBoss ? 3 : 25) == 0;
        Tell($"hasten: wipe {wipes}, level {rises}, death {dies}");
        if (rises && !Robot.IsDead) Robot.Require<LeveledCharacter>().AddXP(Robot.Require<LeveledCharacter>().MaxExperiencePoints);
        if (wipes) Wipe();
        // Asks again whether the robot lives, since the wipe may have changed that, and spares it
        // once the battle has an outcome.
        if (dies && !Robot.IsDead && Outcome.ExitType is null) Robot.Health!.Kill();
    }

    /// <summary>
    /// Works on a copy, as a kill may take the enemy out of the collection that is being walked
    /// through.
    /// </summary>
    static void Wipe() => Spawns.EntityCounter.AliveEntities.ToList().ForEach(enemy => enemy.Kill());

    void Hunt()
    {
        Tell("hunt");
        foreach (var enemy in Objects.All<EnemyTypeMarker>())
            if (enemy.Get<Health>() is { IsDead: false } health) health.Kill();
        if (dice.Next(6) == 0) LevelManager.Player?.Health?.Kill();
    }

    void Fight()
    {
        Tell("fight");
        // Between 0 and 29 seconds; at 0 the loop is not entered.
        float until = played + dice.Next(30);
        while (played < until && IsInBattle && !Robot.IsDead)
        {
            // While time stands still only an answer can get the battle going again. Otherwise a
            // quarter of the rounds wipe the field, but never while there is a boss.
            if (Clock.Scale == 0) Answer("hud.continue", "startWave", "Card", "BringItOn", "Close");
            else if (!Spawns.HasBoss && dice.Next(4) == 0) Wipe();
            Watch(20);
        }
    }

    void TryTheControls()
    {
        Tell("steer");
        // With no key held, any movement after the next two frames cannot come from the monkey's
        // keys.
        monkey.LetGo();
        Watch(2);
        if (!IsFighting()) return;
        if (InputManager.Instance!.Movement != Vector2.Zero) Complain("The robot walks by itself.");
        Hands.Hold(Key.D);
        Watch(2);
        var right = InputManager.Instance is { InvertInput: true } ? -Vector2.UnitX : Vector2.UnitX;
        // Asks a second time whether the fight is on, because it may have ended in the two frames
        // since D went down.
        if (IsFighting() && InputManager.Instance!.Movement != right) Complain("The keys do not steer.");

        // A popup keeps the keys until it has faded, and a robot that gets up as the winner waits for its cheer.
        static bool IsFighting() =>
            IsInBattle && !Robot.IsDead && !Spawns.IsDecided && Clock.Scale > 0 && Objects.First<FocusScope>() is null
            && States is { CurrentGameplayState: GameplayStatesType.Gameplay, TimeInState: > 1 };
    }

    static bool HasFreeView(GameState state) =>
        IsInLobby && Application.CurrentGameState == state && GUIPopupManager.Instance is { HasAnyPopup: false };

    void ShowUnlinked()
    {
        // One draw covers both lists: of the eleven choices 0 to 8 are types, and 9 and 10 become
        // addresses 0 and 1.
        int choice = dice.Next(Unlinked.Length + UnlinkedAddresses.Length);
        if (choice < Unlinked.Length) GUIManager.ShowPopupOnce(Unlinked[choice]);
        else GUIPopupManager.Instance!.ShowPopupAt(UnlinkedAddresses[choice - Unlinked.Length], isNeedUnscaledDeltaTime: true).Forget();
    }

    /// <summary>Fills the ring of the merge or the forge, which random presses hardly ever do.</summary>
    void TryTheWorkshop()
    {
        const int Pause = 20;
        Tell("workshop");
        monkey.LetGo();
        // The tab is not offered when it can't be pressed now; then it goes on without the wait.
        if (Answer("tab.gear")) Watch(3 * Pause);
        // The way in and the button that finishes the work belong together, so they are drawn as a
        // pair.
        var (entry, button) = dice.Next(2) == 0 ? ("merge", "gear.merge.do") : ("ui.equipment.reforge.title", "gear.forge.do");
        if (!Answer(entry)) return;
        for (int item = 0; item < MergeView.RequiredAmount; item++)
        {
            Watch(Pause);
            // The cells are looked up anew for each item, since the choice of one may shade
            // others. Buttons without an InventoryCell drop out as well.
            var fitting = Monkey.Offered()
                .FindAll(cell => cell.Get<InventoryCell>() is { MergeShading.Active: false });
            if (fitting.Count == 0) return;
            monkey.Click(Any(fitting));
        }
        Watch(Pause);
        Answer(button);
    }

    void HeadForBattle()
    {
        for (int tries = 0; tries < 4 && IsInLobby; tries++)
        {
            // The way to battle comes first; only when none of its buttons is on offer does it
            // press something that may clear the view.
            if (!Answer("Fight", "Play", "yes")) Answer(Answers);
            Watch(Any(Gaps));
        }
    }

    static void HurryToEnd()
    {
        Wipe();
        if (Objects.First<CargoHolder>() is null) Spawns.ElapsedTime += Haste;
        else
        {
            EscortBattle.ReturnToCargo();
            EscortBattle.Hasten();
        }
    }

    /// <summary>
    /// Clicks one of the offered buttons with these names, whichever the dice say, and tells
    /// whether there was any. A click takes two frames, so after true the game has already moved
    /// on.
    /// </summary>
    bool Answer(params string[] names)
    {
        var buttons = Monkey.Offered().FindAll(button => names.Contains(button.Object.Name));
        if (buttons.Count > 0) monkey.Click(Any(buttons));
        return buttons.Count > 0;
    }

    void ComeToSenses()
    {
        Tell("sober");
        // A key still held, or odd frames, could spoil the way back, so both end before the time
        // limit is set.
        monkey.LetGo();
        stutters = false;
        float deadline = played + 400;
        while (!(IsInLobby && Monkey.Offered().Exists(button => button.Object.Name == "Play")))
        {
            // Allows 400 real seconds, and names what could be pressed instead.
            if (played > deadline) Complain($"No way back to the lobby: {string.Join(", ", Monkey.Offered().Select(b => b.Object.Name))}.");
            if (IsInBattle && Clock.Scale > 0) HurryToEnd();
            else if (IsOnExcursion && Answer("hud.giveUp")) { }
            else if (!Answer(Answers)) monkey.Tap(Key.Escape);
            Watch(20);
        }
    }
}
