using ActionKit;

namespace Game;

/// <summary>Calls its registrants in each phase of a frame, before every other script. They unregister before they are destroyed.</summary>
public sealed class UpdateService : Script
{
    static UpdateService? instance;

    readonly UpdatePass<IUpdatable> frame = new(static (registrant, dt) => registrant.CustomUpdate(dt));
    readonly UpdatePass<IFixedUpdatable> fixedStep = new(static (registrant, dt) => registrant.CustomFixedUpdate(dt));
    readonly UpdatePass<ILateUpdatable> lateFrame = new(static (registrant, dt) => registrant.CustomLateUpdate(dt));
    readonly Stack<int> unusedIds = [];
    readonly List<SceneObject> toDeactivate = [];
    readonly HashSet<SceneObject> queued = [];
    int lastId;

    /// <summary>Scaled seconds since the start, as of this frame's pass: the clock of a battle's timers.</summary>
    public static float CurrentTime { get; private set; }

    protected override int Order => FrameOrder.UpdateService;

    /// <summary>Deactivates the object at the end of the running or the next pass.</summary>
    public static void ScheduleDeactivation(SceneObject? target)
    {
        if (instance.IsLive() && target.IsLive() && instance.queued.Add(target)) instance.toDeactivate.Add(target);
    }

    /// <summary>Gives the identifier to unregister with; never 0, which so can stand for "not registered".</summary>
    public int Register(object registrant)
    {
        int id = unusedIds.TryPop(out int freed) ? freed : ++lastId;
        frame.Add(registrant, id);
        fixedStep.Add(registrant, id);
        lateFrame.Add(registrant, id);
        return id;
    }

    public void Unregister(object registrant, int id)
    {
        if (frame.Remove(registrant, id) | fixedStep.Remove(registrant, id) | lateFrame.Remove(registrant, id)) unusedIds.Push(id);
    }

    protected override void OnCreated() => (instance, CurrentTime) = (this, Clock.Now);

    protected override void OnFrame(float dt)
    {
        CurrentTime = Clock.Now;
        RunPass(frame, dt);
    }

    protected override void OnFixedStep(float dt) => RunPass(fixedStep, dt);
    protected override void OnLateFrame(float dt) => RunPass(lateFrame, dt);

    void RunPass<T>(UpdatePass<T> pass, float dt) where T : class
    {
        pass.Run(dt);

        // A deactivation may queue further ones.
        for (int i = 0; i < toDeactivate.Count; i++)
            if (toDeactivate[i].IsLive()) toDeactivate[i].Active = false;
        toDeactivate.Clear();
        queued.Clear();
    }
}
