namespace Engine;

/// <summary>Routines and tasks that wait for the end of the frame share one queue: first in, first out.</summary>
static class EndOfFrame
{
    static readonly Queue<Action> waiting = [];

    public static void Add(Action resume) => waiting.Enqueue(resume);

    public static void Resume()
    {
        for (int left = waiting.Count; left > 0; left--) waiting.Dequeue()();
    }

    public static void Reset() => waiting.Clear();
}
