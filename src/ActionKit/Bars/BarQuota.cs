namespace ActionKit;

/// <summary>
/// Keeps a hurt crowd from vanishing under its health bars: only so many are on show, those of the sturdiest first, and none over another.
/// </summary>
public sealed class BarQuota(int most)
{
    /// <summary>Seconds after its last change for which a bar keeps its place against an equal, so that bars do not flicker.</summary>
    const float Tenure = 1.5f;

    readonly List<(AssignableHealthBar Bar, float Sturdiness, float ChangedAt)> holders = new(most);

    /// <summary>For a bar whose health has just changed; it may take the place of another.</summary>
    internal void Apply(AssignableHealthBar bar, float sturdiness)
    {
        Leave(bar);
        if (holders.Count >= most)
        {
            var (weakest, itsSturdiness, changedAt) = Weakest();
            bool isStale = Clock.Now - changedAt > Tenure;
            if (itsSturdiness > sturdiness || (itsSturdiness == sturdiness && !isStale)) return;
            Leave(weakest);
        }
        holders.Add((bar, sturdiness, Clock.Now));
        bar.HasPlace = true;
    }

    internal void Leave(AssignableHealthBar bar)
    {
        if (!bar.HasPlace) return;
        bar.HasPlace = false;
        for (int i = holders.Count - 1; i >= 0; i--)
            if (holders[i].Bar == bar) holders.RemoveAt(i);
    }

    /// <summary>The player stands there, or the bar of a sturdier one or, so that neighbours don't take turns, the first made.</summary>
    internal bool IsCovered(AssignableHealthBar bar, float sturdiness)
    {
        if (bar.UiRect.Canvas is { } canvas && PlayerOutline.Reaches(bar.Transform.Position.XY, bar.UiRect.Size, canvas)) return true;
        foreach (var (other, itsSturdiness, _) in holders)
        {
            if (other == bar || !other.IsShown || !other.Touches(bar)) continue;
            if (itsSturdiness == sturdiness ? other.Object.ChildIndex < bar.Object.ChildIndex : itsSturdiness > sturdiness) return true;
        }
        return false;
    }

    /// <summary>The bar of the least sturdy; among equals, the one that changed longest ago.</summary>
    (AssignableHealthBar Bar, float Sturdiness, float ChangedAt) Weakest()
    {
        var weakest = holders[0];
        foreach (var holder in holders)
            if (holder.Sturdiness < weakest.Sturdiness) weakest = holder;
        return weakest;
    }
}
