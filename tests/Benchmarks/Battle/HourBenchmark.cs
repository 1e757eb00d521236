using Corvalt;
using Game;

namespace Benchmarks;

/// <summary>
/// A long session, land after land with the lobby between: what memory it keeps, what garbage it makes.
/// Now and then a frame is drawn in a real window, so that the driver's and Skia's memory count too.
/// </summary>
sealed class HourBenchmark : IBenchmark
{
    const double Megabyte = 1 << 20;

    /// <summary>By half of it every land has been seen, and what a land needs is kept; what grows after that is a leak.</summary>
    const float SessionSeconds = 60 * 60;
    const float MostBattleSeconds = 180, LobbySeconds = 4;

    /// <summary>Until then a battle fills its pools.</summary>
    const float WarmUpSeconds = 30;
    const int FramesBetweenPictures = 600;

    /// <summary>Bytes beyond which a step has saved the game or grown a pool, as a few in a minute do.</summary>
    const int Heavy = 3000;

    public string Name => "hour";

    public void Run(Budgets budgets)
    {
        FreshProcess.Serve(_ => Measure());
        var report = FreshProcess.Ask<Report>(this, Name);
        budgets.AtMost($"working set after {report.Battles} battles", report.WorkingSet, 400, "MB");
        budgets.AtMost("growth of managed memory in the second half", report.Growth, 5, "MB");
        budgets.AtMost("garbage a step of a real fight", report.Garbage, 600, "bytes");
        budgets.AtMost("without its saves and growing pools", report.LightGarbage, 60, "bytes");
        budgets.Summary.Add(("Memory", $"{report.WorkingSet:0} MB after {SessionSeconds / 60} minutes of battles (at most 400)"));
    }

    static Report Measure()
    {
        using var display = new Display((540, 960), Quality.Automatic);
        using var session = new Session(display);
        double halfway = ManagedMemoryAt(SessionSeconds / 2), end = ManagedMemoryAt(SessionSeconds);
        return new(session.Rounds, Environment.WorkingSet / Megabyte, end - halfway,
            (double)session.Garbage / session.Steps, (double)session.LightGarbage / session.Steps);

        double ManagedMemoryAt(float seconds)
        {
            while (Clock.RealNow < seconds) session.PlayRound();
            return GC.GetTotalMemory(forceFullCollection: true) / Megabyte;
        }
    }

    sealed record Report(int Battles, double WorkingSet, double Growth, double Garbage, double LightGarbage);

    sealed class Session(Display display) : BattleTest(enter: false)
    {
        public int Rounds { get; private set; }
        public int Steps { get; private set; }
        public long Garbage { get; private set; }
        public long LightGarbage { get; private set; }

        public void PlayRound()
        {
            // The last land of the map is only a way to one of the others.
            var lands = Manager<LandsManager>().All;
            EnterBattle(lands[Rounds++ % (lands.Count - 1)].LocationId);
            Fight();
            Look();
            Application.CurrentGameState = GameState.Lobby;
            Look();
            var map = Finish(GUIManager.ShowPopup(PopupType.LandsPopup))!;
            Look();
            map.Hide();
            Application.CurrentGameState = GameState.SelectVehicle;
            Look();
        }

        void Look()
        {
            Play(LobbySeconds);
            Draw();
        }

        void Draw()
        {
            display.Draw();
            Display.Present();
        }

        void Fight()
        {
            var (outcome, spawns, health, start) = (Outcome, Spawns, Robot.Health!, Clock.RealNow);
            int frames = 0;
            while (outcome.ExitType is null && Clock.RealNow < start + MostBattleSeconds)
            {
                health.Immune = true;
                Pilot.PrepareFrame();
                MeasureStep(isWarm: spawns.ElapsedTime > WarmUpSeconds);
                if (++frames % FramesBetweenPictures == 0) Draw();
            }
            outcome.TriggerLeaveLocation();
            Pilot.PlayUntil(() => IsInLobby, mostSeconds: 30);
        }

        // A step that opens or closes a popup is no step of the fight.
        void MeasureStep(bool isWarm)
        {
            bool runs = Clock.Scale > 0;
            long before = GC.GetAllocatedBytesForCurrentThread();
            Step();
            long bytes = GC.GetAllocatedBytesForCurrentThread() - before;
            if (!isWarm || !runs || Clock.Scale == 0) return;
            Steps++;
            Garbage += bytes;
            if (bytes < Heavy) LightGarbage += bytes;
        }
    }
}
