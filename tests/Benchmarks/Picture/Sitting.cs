/*
 * Plays a game in its own window through simulated input and records what each frame costs. Play
 * walks the route, and its waits, its presses and the fight all go through Step, which alone
 * advances the game, measures the frame and adds it to Frames. The engine takes its input from
 * hands, so whatever is set there counts from the next Step on.
 */
using Corvalt;
using Game;

namespace Benchmarks;

/// <summary>A new player's first minutes in a real window, frame by frame: start, lobby, map, a fight won, its result.</summary>
sealed class Sitting : IDisposable
{
    public const string Fighting = "fight";

    const float FrameTime = 1f / 30, Glance = 1.5f, MostSeconds = 900;

    /// <summary>To keep the run short, only the first of so many seconds of plain fighting is drawn. The others are stepped.</summary>
    const float FightBeat = 10;

    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("corvalt-");
    readonly Hands hands = new();
    readonly GameWindow window;
    float lastStop;

    public Sitting((int Width, int Height) size)
    {
        var options = new PlayOptions { DataFolder = folder.FullName, Size = size };
        window = new GameWindow(
            GameContent.Catalogue().WithoutTutorial(), GameContent.FirstScene, options, engine => engine with { Input = hands, Seed = 1 });
    }

    /// <summary>All that were not behind a loading screen.</summary>
    public List<Frame> Frames { get; } = [];

    public Quality Quality => window.Display.Renderer.Quality;

    static ApplicationManager Application => ServiceLocator.GetManager<ApplicationManager>();

    /// <summary>
    /// The first match wins: cards go before a popup and a popup before the game's state, so a
    /// frame counts as "fight" only in a battle whose clock runs with no popup on top.
    /// </summary>
    static string Place =>
        Objects.First<AbilityCardElement>() is not null && Clock.Scale == 0 ? "cards"
        : GUIPopupManager.Instance?.TopPopup is { } popup ? popup.Type.ToString()
        : !BattleTest.IsInBattle ? Application.CurrentGameState.ToString()
        : Clock.Scale == 0 ? "stopped fight"
        : Fighting;

    public void Play()
    {
        Until(() => BattleTest.IsInLobby);
        Look();
        TakeGifts();
        foreach (var screen in (GameState[])[GameState.SelectVehicle, GameState.Lobby])
        {
            Application.CurrentGameState = screen;
            Look();
            TakeGifts();
        }
        Press("Play");
        Press("Fight");
        Until(() => BattleTest.IsInBattle);
        Fight();
        Look();
        Look();
    }

    public void Dispose()
    {
        // The window goes first, since its game was given the folder for its data.
        window.Dispose();
        folder.Delete(recursive: true);
    }

    static Button? Reachable(string name) => Objects.All<Button>().Find(button => button.Object.Name == name && button.IsReachable);

    /// <summary>
    /// Goes on until no popup is left on top; one with neither button within reach ends the run by
    /// the exception in Press.
    /// </summary>
    void TakeGifts()
    {
        while (GUIPopupManager.Instance!.TopPopup is not null) Press(Reachable("Claim") is not null ? "Claim" : "Close");
    }

    void Fight()
    {
        var (pilot, health) = (new Pilot(hands), BattleTest.Robot.Health!);
        while (!BattleTest.IsInLobby)
        {
            health.Immune = true;
            pilot.PrepareFrame();
            if (Clock.Scale == 0 || Application.IsLoading) lastStop = Clock.RealNow;
            // Counted from the last stopped or loading frame: 3 seconds into plain fighting
            // nothing is drawn, while at 10.4 the remainder is 0.4 and the frame is drawn.
            Step(draw: (Clock.RealNow - lastStop) % FightBeat < 1);
        }
        hands.State = default;
    }

    void Press(string name)
    {
        var button = Reachable(name) ?? throw new InvalidOperationException($"No button \"{name}\" is within reach: {Place}.");
        // Pointing and pressing each get a frame of their own, and the release is played by the
        // first step of Look.
        hands.State.Pointer = button.TouchPoint;
        Step();
        hands.Hold(Key.MouseLeft);
        Step();
        hands.Release(Key.MouseLeft);
        Look();
    }

    void Look()
    {
        float end = Clock.RealNow + Glance;
        Until(() => Clock.RealNow > end);
    }

    void Until(Func<bool> done)
    {
        while (!done()) Step();
    }

    void Step(bool draw = true)
    {
        // Bounds every loop in this class, as all of them wait by stepping.
        if (Clock.RealNow > MostSeconds) throw new TimeoutException($"The player is stuck: {Place}.");
        var cost = FrameCost.Measure(FrameTime, draw ? window.Display : null);
        if (!Application.IsLoading) Frames.Add(new(cost, draw, Place, Clock.RealNow, window.Display.Renderer.Scale));
    }

    /// <param name="Scale">The share of the window's size at which the world was drawn.</param>
    public sealed record Frame(FrameCost Cost, bool IsDrawn, string Place, float Second, float Scale);
}
