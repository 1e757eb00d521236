namespace Harness;

/// <summary>The player's hands in a test: what is set stays, but the wheel and typed text count for one frame.</summary>
public sealed class Hands : IInputSource
{
    public InputSnapshot State;

    /// <summary>What the keyboard has on its keys where that differs from the USA.</summary>
    public Dictionary<Key, string> Layout { get; } = [];

    public void Hold(Key key) => State[key] = true;
    public void Release(Key key) => State[key] = false;

    /// <summary>Down for one frame, up in the next.</summary>
    public void Tap(Key key)
    {
        Hold(key);
        EngineTest.Step();
        Release(key);
        EngineTest.Step();
    }

    public string? NameOf(Key letter) => Layout.GetValueOrDefault(letter);

    public InputSnapshot Read()
    {
        var snapshot = State;
        State.Wheel = 0;
        State.Text = null;
        return snapshot;
    }
}
