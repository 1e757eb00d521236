namespace Game;

/// <summary>Lists of flags that reach only as far as the highest one that was set.</summary>
static class FlagLists
{
    public static bool IsSet(this List<bool> flags, int index) => flags.InRange(index) && flags[index];

    public static void Raise(this List<bool> flags, int index)
    {
        while (flags.Count <= index) flags.Add(false);
        flags[index] = true;
    }
}
