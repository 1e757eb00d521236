namespace Engine;

/// <summary>
/// Tweens, waits and calls on one line of time. Give a tween its delay and loops before adding it; it then follows the
/// sequence's clock. The way back of a back-and-forth loop makes no calls.
/// </summary>
public sealed class Sequence : Tween
{
    // By their ends: however long a step is, callbacks keep their order and each tween starts from what the one before left.
    readonly List<(float Start, float End, Tween Tween)> parts = [];
    float lastAppended, shown;

    internal Sequence() => Ease = Ease.Linear;

    internal override bool HasTarget => base.HasTarget || HasMovingParts;

    bool HasMovingParts => parts.Exists(static part => part.Tween.HasTarget);

    /// <summary>One lost target ends only its own tween; the sequence ends when it has more to move and nothing left to move.</summary>
    internal override bool IsOrphaned
    {
        get
        {
            if (base.IsOrphaned) return true;
            bool hasMoreToMove = false;
            foreach (var (_, _, tween) in parts)
            {
                if (!tween.HasTarget) continue;
                if (!tween.IsOrphaned) return false;
                hasMoreToMove |= !tween.IsPassed || Loops != 1;
            }
            return hasMoreToMove;
        }
    }

    /// <summary>Plays the tween after everything so far.</summary>
    public Sequence Append(Tween? tween) => Insert(lastAppended = Length, tween);

    /// <summary>Together with what was appended last, also when that is a wait or a call.</summary>
    public Sequence Join(Tween? tween) => Insert(lastAppended, tween);

    public Sequence Wait(float seconds) => Append(new WaitTween(seconds));

    public Sequence Call(Action action) => Append(Tweens.After(0, action));

    public Sequence Insert(float seconds, Action action) => Insert(seconds, Tweens.After(0, action));

    public Sequence Insert(float seconds, Tween? tween)
    {
        if (tween is null or { IsOver: true } || IsOver) return this;
        if (tween.Parent is not null || tween == this) throw new ArgumentException("The tween is in a sequence already.", nameof(tween));

        tween.Parent = this;
        float end = seconds + tween.Delay + tween.Duration;
        parts.Insert(parts.FindLastIndex(part => part.End <= end) + 1, (seconds, end, tween));
        Length = MathF.Max(Length, end);
        return this;
    }

    internal override bool Concerns(Predicate<ILive> matches) =>
        base.Concerns(matches) || (HasMovingParts && parts.TrueForAll(part => !part.Tween.HasTarget || part.Tween.Concerns(matches)));

    internal override void EndIf(Predicate<ILive> matches, bool complete)
    {
        base.EndIf(matches, complete);
        for (int i = 0; i < parts.Count && IsActive; i++) parts[i].Tween.EndIf(matches, complete);
    }

    private protected override void Show(float share, bool quietly)
    {
        float moment = float.IsInfinity(Length) ? SecondsIntoLoop : Maths.Clamp01(share) * Length;
        bool backwards = moment < shown;
        shown = moment;
        for (int i = 0; i < parts.Count && IsActive && shown == moment; i++)
        {
            var (start, _, tween) = parts[backwards ? ^(i + 1) : i];
            tween.Seek((double)moment - start, quietly || backwards);
        }
    }

    private protected override void Restart()
    {
        shown = 0;
        for (int i = parts.Count - 1; i >= 0; i--) parts[i].Tween.Rewind();
    }

    private protected override void OnOver()
    {
        foreach (var part in parts) part.Tween.Kill();
    }
}
