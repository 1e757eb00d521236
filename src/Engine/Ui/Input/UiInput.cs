namespace Engine;

/// <summary>The UI's turn at the start of a frame, in real time: pointer, keys, then the controls that move by themselves.</summary>
static class UiInput
{
    /// <summary>A longer hitch flings no list away.</summary>
    const float LongestStep = 0.1f;

    static readonly List<Control> turn = [];

    public static List<Control> Running { get; } = [];

    public static void Step(float seconds)
    {
        float dt = Math.Clamp(seconds, 0, LongestStep);
        KeyRepeat.Step(dt);
        TextField.BeginFrame();
        Intent.Step(dt);
        Touches.Step();
        Focus.Step(dt);

        // Over a copy: listeners open and close whole screens.
        turn.Clear();
        turn.AddRange(Running);
        foreach (var control in turn)
            if (control.IsRunning) Guard.Run(static call => call.control.Tick(call.dt), (control, dt), context: control);
    }

    /// <summary>The window lost the focus and will not hear of the keys and buttons coming up.</summary>
    public static void ReleaseAll()
    {
        Touches.Cancel();
        Focus.Clear();
        foreach (var control in Running.ToArray()) control.Interrupt();
    }

    public static void Reset()
    {
        Running.Clear();
        turn.Clear();
        KeyRepeat.Reset();
        TextField.BeginFrame();
        Touches.Reset();
        Intent.Reset();
        Focus.Reset();
    }
}
