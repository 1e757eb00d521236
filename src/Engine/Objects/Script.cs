using System.Collections;

namespace Engine;

/// <summary>What game code derives from. Only the callbacks that a class overrides cost anything.</summary>
public abstract partial class Script : Component
{
    /// <summary>Frame, pause and quit callbacks run by rising order, then in the order of creation. Constant for a class.</summary>
    protected virtual int Order => 0;

    internal Callbacks Overridden { get; private set; }
    internal Callbacks Listed { get; set; }
    internal int SortKey { get; private set; }
    internal bool HasStarted { get; private set; }

    /// <summary>Once per life, after its creator's code and before its first frame.</summary>
    protected virtual void OnStarted() { }

    protected virtual void OnFixedStep(float dt) { }
    protected virtual void OnFrame(float dt) { }

    /// <summary>After motion and cameras: sees the frame as it will be drawn.</summary>
    protected virtual void OnLateFrame(float dt) { }

    protected virtual void OnAppPause(bool paused) { }
    protected virtual void OnAppFocus(bool focused) { }
    protected virtual void OnAppQuit() { }

    /// <summary>Runs the steps up to their first wait. Deactivating the object ends them; disabling the script does not.</summary>
    public Routine Run(IEnumerator steps) => Routines.Start(this, steps);

    public void Stop(Routine? routine)
    {
        if (routine?.Owner == this) routine.End();
    }

    public void StopAll() => Routines.StopAllOf(this);

    internal void Enlist()
    {
        if (!HasStarted)
        {
            Overridden = CallbackScan.Of(GetType());
            SortKey = Order;
        }
        Scripts.Enlist(this);
    }

    internal void Start()
    {
        if (HasStarted || !IsRunning) return;
        HasStarted = true;
        Guard.Run(static s => s.OnStarted(), this, context: this);
    }

    internal void Step(Callbacks phase, float dt)
    {
        try
        {
            if (phase == Callbacks.Frame) OnFrame(dt);
            else if (phase == Callbacks.LateFrame) OnLateFrame(dt);
            else OnFixedStep(dt);
        }
        catch (Exception error)
        {
            Log.Exception(error, this);
        }
    }

    internal void NotifyPause(bool paused) => OnAppPause(paused);
    internal void NotifyFocus(bool focused) => OnAppFocus(focused);
    internal void NotifyQuit() => OnAppQuit();
}
