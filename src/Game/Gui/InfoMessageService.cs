namespace Game;

/// <summary>Short notices that float up, stay a moment and fade. A new one sends the older ones on their way, so none pile up.</summary>
public sealed class InfoMessageService : Script
{
    /// <summary>Seconds that a message stays unless told otherwise.</summary>
    public const float WaitDuration = 1;

    /// <summary>Seconds of the entry, and of the exit.</summary>
    const float MoveDuration = 0.2f;

    /// <summary>Carries a <see cref="UiGroup"/>, which fades it, and holds a label.</summary>
    public Template InfoMessageTemplate = null!;

    /// <summary>Where a message starts, stays and ends, within this object.</summary>
    public Vector2 DefaultTextOffset, MoveTextOffset, DisappearPosition;

    readonly List<(Sequence Sequence, float ExitTime)> shown = [];
    readonly Stack<UiGroup> spare = [];

    /// <param name="colour">All zero means white.</param>
    public void ShowMessage(string message, float waitDuration = WaitDuration, Colour colour = default)
    {
        shown.RemoveAll(static older => older.Sequence.IsOver);
        foreach (var (older, exitTime) in shown)
            if (older.Elapsed < exitTime) older.JumpTo(exitTime);

        var notice = spare.TryPop(out var used) ? used : Objects.Create<UiGroup>(InfoMessageTemplate, Object);
        notice.Object.Active = true;
        notice.Object.ChildIndex = int.MaxValue;
        (notice.Alpha, notice.Transform.LocalPosition) = (0, new(DefaultTextOffset, 0));
        if (notice.InChildren<Label>() is { } label) (label.Text, label.Colour) = (message, colour == default ? Colour.White : colour);

        // On game time it would hang over a battle that stops.
        var sequence = Tweens.Sequence().Unscaled().BindTo(this).OnComplete(() => Retire(notice));
        Glide(sequence, notice, MoveTextOffset, alpha: 1).Wait(waitDuration);
        Glide(sequence, notice, DisappearPosition, alpha: 0);
        shown.Add((sequence, MoveDuration + waitDuration));
    }

    static Sequence Glide(Sequence sequence, UiGroup notice, Vector2 to, float alpha) => sequence
        .Append(notice.Transform.TweenLocalPosition(new(to, 0), MoveDuration).Eased(Ease.OutQuart))
        .Join(notice.TweenAlpha(alpha, MoveDuration).Eased(Ease.OutQuart));

    void Retire(UiGroup notice)
    {
        notice.Object.Active = false;
        spare.Push(notice);
    }
}
