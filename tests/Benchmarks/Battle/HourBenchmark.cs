using Game;

namespace Benchmarks;

/// <summary>A long session without a window, land after land with the lobby between: what memory it keeps, what garbage it makes.</summary>
sealed class HourBenchmark : IBenchmark
{
    const double Megabyte = 1 << 20;
    const float SessionSeconds = 30 * 60, MostBattleSeconds = 180, LobbySeconds = 4;

    /// <summary>Until then a battle fills its pools.</summary>
    const float WarmUpSeconds = 30;
    const int FramesBetweenPictures = 600;

    public string Name => "hour";

    public void Run(Budgets budgets)
    {
        using var session = new Session();
        session.PlayRound();
        double first = Report("after the first battle");
        while (Clock.RealNow < SessionSeconds) session.PlayRound();
        double last = Report($"after {Clock.RealNow / 60:0} minutes and {session.Rounds} battles");

        budgets.AtMost("working set", Environment.WorkingSet / Megabyte, 400, "MB");
        budgets.AtMost("growth of managed memory", last - first, 20, "MB");
        budgets.AtMost("garbage a step of a real fight", (double)session.Garbage / session.Steps, 1000, "bytes");
        budgets.AtMost("steps that make any", 100.0 * session.LitteringSteps / session.Steps, 10, "%");
    }

    static double Report(string when)
    {
        double managed = GC.GetTotalMemory(forceFullCollection: true) / Megabyte;
        Console.WriteLine($"{when}: {managed:0.#} MB managed, working set {Environment.WorkingSet / Megabyte:0} MB");
        return managed;
    }

    sealed class Session() : BattleTest(enter: false)
    {
        public int Rounds { get; private set; }
        public int Steps { get; private set; }
        public int LitteringSteps { get; private set; }
        public long Garbage { get; private set; }

        public void PlayRound()
        {
            // The last land of the map is only a way to one of the others.
            var lands = Manager<LandsManager>().GetLandsData();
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

        static void Look()
        {
            Play(LobbySeconds);
            Picture().Dispose();
        }

        void Fight()
        {
            var (outcome, spawns, health, start) = (Outcome, Spawns, Robot.Health!, Clock.RealNow);
            while (outcome.Outcome is null && Clock.RealNow < start + MostBattleSeconds)
            {
                health.Immune = true;
                Pilot.PrepareFrame();
                MeasureStep(isWarm: spawns.ElapsedTime > WarmUpSeconds);
                if (Clock.Frame % FramesBetweenPictures == 0) Picture().Dispose();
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
            if (bytes > 0) LitteringSteps++;
        }
    }
}
