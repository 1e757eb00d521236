using Game;

namespace Harness;

/// <summary>One way to see a popup or a screen with real content. The tests, the Sandbox and the Tour all open the same ones.</summary>
public sealed record Sample
{
    /// <summary>Seconds in which most popups come to rest.</summary>
    const float UsualSettling = 1.2f;

    Sample(string name) => Name = name;

    /// <summary>Chooses it on a command line, and names its pictures.</summary>
    public string Name { get; }

    /// <summary>The address of the popup that it shows; none for a screen.</summary>
    public string? PopupAddress { get; private init; }

    public PopupType PopupType { get; private init; }
    public ScreenType ScreenType { get; private init; }
    public bool EscapeCloses { get; private init; }

    /// <summary>Whoever leaves it and comes back finds it again: it answers nothing, and nobody tells it what to show.</summary>
    public bool CanOpenAgain => Opener is null && SceneOpener is null && Fill is null && BattleLand is null
        && (PopupAddress is null || EscapeCloses);

    internal GameState State { get; private init; } = GameState.Lobby;
    internal string? BattleLand { get; private init; }
    internal float SettlingSeconds { get; private init; } = UsualSettling;
    internal Func<SampleStage, Task>[] Preparations { get; private init; } = [];
    internal Func<SampleStage, Task>[] FollowUps { get; private init; } = [];
    internal Func<SampleStage, Task>? Opener { get; private init; }
    internal Func<Task<Script>>? SceneOpener { get; private init; }
    internal Action<GUIPopup>? Fill { get; private init; }

    /// <summary>A popup that fills itself.</summary>
    public static Sample Popup(string name, PopupType type) =>
        new(name) { PopupType = type, PopupAddress = $"popups/{type}", EscapeCloses = true };

    /// <summary>A popup that must be told what to show.</summary>
    public static Sample Popup<T>(string name, PopupType type, Action<T> fill) where T : GUIPopup, IFilledByOpener =>
        Popup(name, type) with { Fill = popup => fill((T)popup) };

    /// <summary>A popup that has no type.</summary>
    public static Sample Popup<T>(string name, string address, Action<T> fill) where T : GUIPopup =>
        Popup(name, PopupType.None) with { PopupAddress = address, Fill = popup => fill((T)popup) };

    /// <summary>The screen that the game shows in that state.</summary>
    public static Sample Screen(string name, ScreenType type, GameState state) => new(name) { ScreenType = type, State = state };

    /// <summary>A scene that nothing in the game leads to. It is opened from the lobby, and names what is to be looked at.</summary>
    public static Sample Scene(string name, Func<Task<Script>> open) => new(name) { SceneOpener = open };

    /// <summary>Prepares the new player's profile before the sample opens.</summary>
    public Sample Given(Action<SampleStage> prepare) => Given(AtOnce(prepare));

    public Sample Given(Func<SampleStage, Task> prepare) => this with { Preparations = [.. Preparations, prepare] };

    /// <summary>Goes on once it stands: to another tab, or to the moment after a claim.</summary>
    public Sample Then(Action<SampleStage> goOn) => Then(AtOnce(goOn));

    public Sample Then(Func<SampleStage, Task> goOn) => this with { FollowUps = [.. FollowUps, goOn] };

    /// <summary>The game opens the popup itself, in answer to this.</summary>
    public Sample OpenedBy(Action<SampleStage> cause) => OpenedBy(AtOnce(cause));

    public Sample OpenedBy(Func<SampleStage, Task> cause) => this with { Opener = cause };

    /// <summary>The popup lies over the screen of that state instead of the lobby.</summary>
    public Sample Over(GameState state) => this with { State = state };

    public Sample InBattle(string land = BattleTest.FirstLand) => this with { BattleLand = land };

    /// <summary>For a show that takes longer to come to rest.</summary>
    public Sample Settling(float seconds) => this with { SettlingSeconds = seconds };

    /// <summary>For a popup that demands an answer: Escape must leave it standing.</summary>
    public Sample IgnoringEscape() => this with { EscapeCloses = false };

    /// <summary>For what a scene opens: a popup that the key closes.</summary>
    public Sample HeedingEscape() => this with { EscapeCloses = true };

    public override string ToString() => Name;

    static Func<SampleStage, Task> AtOnce(Action<SampleStage> step) => stage =>
    {
        step(stage);
        return Task.CompletedTask;
    };
}
