/*
 * Puts the pages between battles through 10,000 seeded random inputs, checking after each that
 * coins, gems, energy and robot cards are not negative and that no widget is left loose at the
 * scene's root. Each step acts, lets a few long frames pass and leads any battle back to the
 * lobby. At fixed intervals the popups are emptied and the player is given currency, cards and
 * time. All choices come from one generator, so adding, dropping or reordering a draw changes the
 * rest of the run.
 */
namespace Screens.Tests;

/// <summary>Presses whatever can be reached between battles, without waiting for anything to finish.</summary>
public class RandomVisitorTests() : BattleTest(enter: false)
{
    const int Steps = 10_000, StepsBetweenWindfalls = 250, StepsBetweenEscapes = 100;

    /// <summary>Popups and screens. A visitor who saw fewer was stuck somewhere.</summary>
    const int FewestPlaces = 11;

    /// <summary>A slow machine's frame: the same seconds pass in fewer of them.</summary>
    const float LongFrame = 0.1f;

    static readonly Key[] Keys = [Key.Escape, Key.PadEast, Key.Up, Key.Down, Key.Left, Key.PadRight, Key.Enter, Key.PadSouth];
    static readonly (int Width, int Height)[] Windows = [(540, 960), (540, 1200), (1600, 900)];

    /// <summary>
    /// The fixed seed repeats the same draws in each run, so the step number in a failure message
    /// can be reached again.
    /// </summary>
    readonly Random chance = new(11);
    /// <summary>
    /// Popup types and game states share this set by name, so two of the same name count once
    /// towards FewestPlaces.
    /// </summary>
    readonly HashSet<string> seen = [];

    static CurrenciesModelController Wallet => Controller<CurrenciesModelController>();
    static EnergyModelController Energy => Controller<EnergyModelController>();
    static GUIPopup? Top => GUIPopupManager.Instance!.TopPopup;

    [Fact]
    public void Ten_thousand_random_presses_log_no_error_trap_nobody_and_overdraw_nothing()
    {
        for (int step = 1; step <= Steps; step++)
        {
            Act();
            // Next(3) yields 0, 1 or 2, so at times no extra frame passes here before the next
            // input.
            Step(chance.Next(3), LongFrame);
            ComeBackFromBattle();
            if (Top is { } popup) seen.Add($"{popup.Type}");
            seen.Add($"{Application.CurrentGameState}");

            Assert.True(Wallet.CoinsAmount >= 0 && Wallet.GemsAmount >= 0 && Energy.EnergyCount >= 0, $"Overdrawn at step {step}.");
            // GetValues sorts the enum in ascending order, and the range drops its lowest value,
            // for which no cards are counted.
            Assert.All(Enum.GetValues<RobotNameType>()[1..],
                robot => Assert.True(Manager<VehicleManager>().GetRobotCardsAmount(robot) >= 0));

            // A widget that no page holds would stay until the scene goes.
            Assert.DoesNotContain(Scenes.Active.Roots, root => root.Transform is UiRect && root.Get<Canvas>() is null);
            // At every 500th step both are due: the popups are cleared first, so the windfall
            // comes with none open.
            if (step % StepsBetweenEscapes == 0) LeaveAllPopups();
            if (step % StepsBetweenWindfalls == 0) Windfall();
        }

        Assert.True(seen.Count >= FewestPlaces, $"The visitor saw only {string.Join(", ", seen)}.");
    }

    void Act()
    {
        // Of ten equal draws, 0 taps a key, 1 moves the pointer and turns the wheel, and the other
        // eight click a control.
        int kind = chance.Next(10);
        if (kind == 0) Hands.Tap(Keys[chance.Next(Keys.Length)]);
        else if (kind == 1)
        {
            // NextSingle stays below 1, so the pointer keeps within the screen, and the wheel
            // turns from -8 to 8 because the upper bound is exclusive.
            Hands.State.Pointer = Screen.Size * new Vector2(chance.NextSingle(), chance.NextSingle());
            Hands.State.Wheel = chance.Next(-8, 9);
            Step();
        }
        else ClickAnyOf(Objects.All<Control>());
    }

    void ClickAnyOf(IEnumerable<Control> controls)
    {
        // With nothing to click, the method returns before it draws a number or moves the pointer.
        if (controls.Where(control => control.Reacts && control.IsReachable).ToList() is not [_, ..] within) return;
        Hands.State.Pointer = within[chance.Next(within.Count)].TouchPoint;
        Hands.Tap(Key.MouseLeft);
    }

    // Now and then the battle is saved first, so that the lobby has one to offer; now and then it has a result.
    void ComeBackFromBattle()
    {
        if (Application.CurrentGameState != GameState.Game) return;
        while (Application.IsLoading) Step(1, LongFrame);
        // One return in four saves the battle, one in four stores a result, and the remaining half
        // simply leave.
        int ending = chance.Next(4);
        if (ending == 0)
        {
            Play(1, LongFrame);
            Objects.First<LevelSaver>()!.Save();
        }
        else if (ending == 1) StoreResult();
        // The Result state is asked for only when StoreResult has just run. The switch completes
        // as frames pass, hence the stepping loop.
        var back = Application.SwitchToLobby(ending == 1 ? GameState.Result : GameState.Lobby);
        while (!back.IsCompleted) Step(1, LongFrame);
    }

    void StoreResult()
    {
        PlayerProgress.Totals.BattleCount++;
        Controller<MatchResultModelController>().SetResultData(new()
        {
            LocationID = CurrentRun.Record.LocationId,
            GameExitType = chance.Next(2) == 0 ? GameExitType.Win : GameExitType.LeaveLocation,
            Loot = [new(EarnedReward.Coins, chance.Next(500)), new(EarnedReward.Trophy, chance.Next(20))],
        });
    }

    void LeaveAllPopups()
    {
        // The tries are counted for the whole stack and do not start again when one popup gives
        // way to another: 60 of them are at least 30 seconds of play.
        const int MostTries = 60, PatientTries = 12;
        for (int tries = 0; GUIPopupManager.Instance!.HasAnyPopup; tries++)
        {
            Assert.True(tries < MostTries, $"{Top?.Type} cannot be left.");

            // Its cards take their time, and whatever can be pressed there buys the next chest.
            bool wantsAnswer = Top is { CloseButton: null, BackButton: null } || (tries > PatientTries && Top is not ChestLootPopup);
            // Escape and random clicks take turns. A popup with neither a close nor a back button
            // gets its first click at try 1, others at try 13.
            if (wantsAnswer && tries % 2 == 1) ClickAnyOf(Top!.AllInChildren<Control>());
            else Hands.Tap(Key.Escape);
            Play(0.5f, LongFrame);
            // A click inside a popup may have started a battle, which must end before the stack is
            // looked at again.
            ComeBackFromBattle();
        }
    }

    void Windfall()
    {
        Wallet.AddCoins(chance.Next(3000));
        Wallet.AddGems(chance.Next(40));
        Controller<PathToFameModelController>().AddTrophies(chance.Next(200));
        Manager<VehicleManager>().AddCards((RobotNameType)chance.Next(1, 8), chance.Next(30));
        WallClock.Advance(TimeSpan.FromMinutes(chance.Next(300)));

        var lands = Manager<LandsManager>();
        // FindLast goes by list order and counts on at least one land being open.
        string newest = lands.All.FindLast(lands.IsLandOpen)!.LocationId;
        if (chance.Next(4) == 0) lands.BookVictory(newest, isMadness: false);

        var (width, height) = Windows[chance.Next(Windows.Length)];
        Screen.Resize(width, height);
    }
}
