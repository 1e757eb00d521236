namespace Engine;

/// <summary>Who is waiting to start, and who is called in which phase.</summary>
static class Scripts
{
    static readonly Queue<Script> unstarted = [];
    static readonly Roster[] rosters = [new(Callbacks.FixedStep), new(Callbacks.Frame), new(Callbacks.LateFrame)];

    public static void Enlist(Script script)
    {
        if (!script.HasStarted) unstarted.Enqueue(script);
        foreach (var roster in rosters) roster.Join(script);
        ContactListeners.Join(script);
    }

    public static void StartPending()
    {
        while (unstarted.TryDequeue(out var script)) script.Start();
    }

    public static void Run(Callbacks phase, float dt)
    {
        StartPending();
        foreach (var roster in rosters)
            if (roster.Phase == phase) roster.Run(dt);
    }

    /// <summary>Tells every running script, by its class's order and then in the order of creation.</summary>
    public static void Notify(Action<Script> notification)
    {
        foreach (var script in Objects.All<Script>().OrderBy(s => s.SortKey).ThenBy(s => s.Serial))
            if (script.IsRunning) Guard.Run(notification, script, context: script);
    }

    public static void Reset()
    {
        unstarted.Clear();
        foreach (var roster in rosters) roster.Clear();
    }
}
