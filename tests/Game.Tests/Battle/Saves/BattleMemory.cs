namespace Game.Tests;

/// <summary>
/// Finds what a battle forgets when its window is closed. A value lasts that stands still while nobody touches it, and it must come back.
/// One that runs with the clock must go on from where it was. What changes otherwise, before or afterwards, belongs to the moment.
/// </summary>
sealed class BattleMemory
{
    /// <summary>The looks at the battle before it is closed, and the frames between two of them.</summary>
    const int Looks = 5, Gap = 12;

    /// <summary>Seconds in which what comes back late has come.</summary>
    const float Late = 4;

    /// <summary>Seconds by which a clock may be wrong.</summary>
    const float Tolerance = 1;

    /// <summary>By their names, whoever has them.</summary>
    readonly HashSet<string> clocks = [], moving = [];

    readonly FieldPicture before = new();

    /// <summary>Watches a battle that is about to be closed.</summary>
    public BattleMemory()
    {
        for (int look = 1; look < Looks; look++)
        {
            var earlier = before;
            EngineTest.Step(Gap);
            before = new();
            foreach (var thing in earlier.Things)
                if (before.Find(thing.Object) is { } now) Learn(thing, now, before.Time - earlier.Time);
        }
    }

    /// <summary>Asked as soon as the battle is back, and before it goes on. One line for each value.</summary>
    public List<string> FindLost()
    {
        FieldPicture back = new();
        Clock.Scale = 1;
        EngineTest.Play(Late);
        FieldPicture late = new();

        List<string> lost = [];
        foreach (string kind in before.Things.Concat(back.Things).Select(thing => thing.Kind).Distinct())
        {
            // They come back in the order in which they stood there.
            var (were, are) = (before.Of(kind), back.Of(kind));
            if (were.Count != are.Count) lost.Add($"{kind}: there were {were.Count}, there are {are.Count}.");
            else foreach (var (thing, same) in were.Zip(are))
                if (late.Find(same.Object) is { } later) lost.AddRange(Compare(thing, same, later, back.Time));
        }
        return lost;
    }

    void Learn(Thing thing, Thing now, float seconds)
    {
        foreach (var (path, value) in thing.Values)
        {
            object? next = now.Values.GetValueOrDefault(path);
            if (Equals(value, next)) continue;
            bool isClock = value is double from && next is double to && Math.Abs(Math.Abs(to - from) - seconds) < EngineTest.FrameTime;
            (isClock ? clocks : moving).Add(FieldPicture.NameOf(path));
        }
    }

    IEnumerable<string> Compare(Thing thing, Thing back, Thing late, float time)
    {
        foreach (string path in thing.Values.Keys.Union(back.Values.Keys))
        {
            // Of a component that is missing it is enough to say so.
            string owner = FieldPicture.OwnerOf(path);
            if (path != owner && !(thing.Values.ContainsKey(owner) && back.Values.ContainsKey(owner))) continue;

            var (was, now, later) = (In(thing), In(back), In(late));
            if (!IsKept(FieldPicture.NameOf(path), was, now, later, time))
                yield return $"{thing.Kind}/{path} was {was ?? "none"}, is {now ?? "none"}, and {later ?? "none"} later.";

            object? In(Thing one) => one.Values.GetValueOrDefault(path);
        }
    }

    bool IsKept(string name, object? was, object? now, object? later, float time)
    {
        if (Equals(was, now)) return true;
        if (clocks.Contains(name)) return was is double stood && now is double stands && Math.Abs(stood - stands) <= Tolerance;
        if (moving.Contains(name)) return true;
        if (was is not double old || now is not double next) return !Equals(now, later);

        double rounding = 0.001 * Math.Abs(old) + 0.0001, change = later is double last ? Math.Abs(last - next) : 0;
        if (Math.Abs(old - next) <= rounding + change) return true;

        // A moment is told by the clock, which has begun anew.
        return Math.Abs(old - before.Time - (next - time)) <= Tolerance;
    }
}
