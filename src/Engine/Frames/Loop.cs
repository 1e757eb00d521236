namespace Engine;

/// <summary>
/// One frame, start to end. The program calls it with measured time, a test with any time it likes. One that holds more game time than
/// <see cref="Clock.LongestStep"/> runs as several equal steps, so that a fight goes the same way at any frame rate.
/// </summary>
public static class Loop
{
    public static void Step(float seconds)
    {
        LocalNotifications.Step();
        if (!App.IsPaused) Run(seconds);
    }

    /// <summary>
    /// A frame of a paused program, for what has opened at the pause to arrive on the screen: only real time passes, and no press counts.
    /// </summary>
    public static void Linger(float seconds)
    {
        if (App.IsPaused) Run(seconds);
    }

    /// <summary>What the player did counts once, however many steps the frame takes.</summary>
    static void Run(float seconds)
    {
        Tasks.EnterLoop();
        BeginStep();
        if (!App.IsPaused)
        {
            Input.Read();
            UiInput.Step(seconds);
        }

        Clock.BeginFrame(seconds);
        FinishStep();
        while (Clock.IsBehind)
        {
            BeginStep();
            Input.Hold();
            FinishStep();
        }
    }

    static void BeginStep()
    {
        // What was destroyed after the last step had settled must be gone before a wait for this one ends.
        Destruction.RunPending();
        Clock.BeginStep();
    }

    static void FinishStep()
    {
        Clock.Advance();
        RunFixedSteps();

        Scripts.Run(Callbacks.Frame, Clock.Delta);

        Routines.Step();
        Tasks.Step();
        Tweens.Step();
        Animator.StepAll();
        ParticleEffect.StepAll();
        UiParticles.StepAll();
        Trail.StepAll();

        CameraDirector.Step();

        Scripts.Run(Callbacks.LateFrame, Clock.Delta);
        Audio.Step();
        Settle();

        EndOfFrame.Resume();
        Settle();

        Scripts.StartPending();
    }

    static void RunFixedSteps()
    {
        Scripts.StartPending();
        while (Clock.TakeFixedStep())
        {
            Scripts.Run(Callbacks.FixedStep, Clock.FixedStep);
            Physics.FixedStep();
            Routines.FixedStep();
        }
        Physics.EndFixedSteps();
    }

    static void Settle()
    {
        Destruction.RunPending();
        Layout.AllNow();
    }
}
