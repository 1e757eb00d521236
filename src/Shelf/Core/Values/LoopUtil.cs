namespace Game;

/// <summary>Repetition as a call.</summary>
public static class LoopUtil
{
    public static void repeatFor(int count, Action action)
    {
        for (int i = 0; i < count; i++) action();
    }
}
