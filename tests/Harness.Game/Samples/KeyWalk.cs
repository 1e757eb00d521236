namespace Harness;

/// <summary>Walks through all that is shown with the arrow keys, as a player who has no mouse and goes where the ring is.</summary>
public sealed class KeyWalk(Hands hands)
{
    /// <summary>Seconds in which a list glides to the control in focus.</summary>
    const float Glide = 0.4f;

    /// <summary>Enough for the largest page; a long list is walked only so far.</summary>
    const int MostSteps = 260;

    /// <summary>Pixels by which a button in motion may cross the edge of its list.</summary>
    const float Tolerance = 12;

    static readonly Key[] Arrows = [Key.Down, Key.Right, Key.Left, Key.Up];

    readonly Dictionary<Control, Dictionary<Key, Control>> ways = [];
    readonly HashSet<string> faults = [];

    /// <summary>One line for each fault.</summary>
    public IEnumerable<string> Faults()
    {
        // The first arrow only shows the ring.
        Tap(Key.Down);
        var start = Focus.Current;
        if (start is null) return [];
        for (int step = 0; step < MostSteps && Focus.Current is { } here && NextKey(here) is { } key; step++)
        {
            Tap(key);
            if (Focus.Current is not { } there)
            {
                faults.Add($"{key} loses the ring at {here.Object}.");
                break;
            }
            WaysFrom(here)[key] = there;
            Look(there, $"{key} from {here.Object}");
        }
        return faults.Concat(
            from way in ways
            where ways.Count > 1 && way.Value.Count == Arrows.Length && way.Value.Values.All(to => to == way.Key)
            select $"No arrow leads away from {way.Key.Object}.");
    }

    void Tap(Key key)
    {
        hands.Tap(key);
        if (Focus.Current?.Object.Parent?.InParents<ScrollView>() is not null) EngineTest.Play(Glide, SampleVisit.LongFrame);
    }

    Dictionary<Key, Control> WaysFrom(Control control) => ways.TryGetValue(control, out var known) ? known : ways[control] = [];

    /// <summary>The first step to the nearest arrow that has not been tried.</summary>
    Key? NextKey(Control here)
    {
        HashSet<Control> seen = [here];
        Queue<(Control Control, Key? First)> ahead = new([(here, null)]);
        while (ahead.TryDequeue(out var at))
        {
            var known = WaysFrom(at.Control);
            foreach (var key in Arrows)
            {
                if (!known.TryGetValue(key, out var next)) return at.First ?? key;
                if (seen.Add(next)) ahead.Enqueue((next, at.First ?? key));
            }
        }
        return null;
    }

    void Look(Control control, string way)
    {
        // The whole window, as before a closed chest, needs none.
        bool isWindow = control.UiRect.WorldArea.Size.Y * (control.UiRect.Canvas?.Scale ?? 1) > Screen.Height - Tolerance;
        var ring = control.Highlight ?? control.Get<ButtonLook>()?.Highlight;
        if (ring is not { IsRunning: true } && !isWindow) faults.Add($"{control.Object} has no ring.");
        if (!control.IsReachable) faults.Add($"{way} leads to {control.Object}, which is hidden by {Touches.TopAt(control.TouchPoint)}.");
        for (var list = control.Object.Parent?.InParents<ScrollView>(); list is not null; list = list.Object.Parent?.InParents<ScrollView>())
            if (Overhang(control.UiRect, list.Window) is var cut && cut > Tolerance)
                faults.Add($"{way} leads to {control.Object}, of which {cut:0} pixels are cut off.");
    }

    static float Overhang(UiRect inner, UiRect window)
    {
        var (min, max) = (window.ToScreen(window.Area.Min), window.ToScreen(window.Area.Max));
        var (low, high) = (inner.ToScreen(inner.Area.Min), inner.ToScreen(inner.Area.Max));
        var over = Vector2.Max(min - low, high - max);
        // What is larger than its list shows as much as there is room for.
        var spare = Vector2.Max(high - low - (max - min), default);
        return MathF.Max(over.X - spare.X, over.Y - spare.Y);
    }
}
