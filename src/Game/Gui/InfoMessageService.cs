namespace Game;

/// <summary>Short notices that float up, stay a moment and fade. A new one sends the older ones on their way, so none pile up.</summary>
public sealed class InfoMessageService : Script
{
    /// <summary>Seconds of game time that a message stays unless told otherwise.</summary>
    public const float WaitDuration = 1;

    /// <summary>Seconds of the entry, and of the exit.</summary>
    const float MoveDuration = 0.2f;

    /// <summary>Carries a label.</summary>
    public Template InfoMessageTemplate = null!;

    /// <summary>Where a message starts, stays and ends, within this object.</summary>
    public Vector2 DefaultTextOffset, MoveTextOffset, DisappearPosition;

    readonly List<(Sequence Sequence, float ExitTime)> shown = [];
    readonly Stack<Label> spare = [];

    /// <param name="colour">All zero means white.</param>
    public void ShowMessage(string message, float waitDuration = WaitDuration, Colour colour = default)
    {
        shown.RemoveAll(static older => older.Sequence.IsOver);
        foreach (var (older, exitTime) in shown)
            if (older.Elapsed < exitTime) older.JumpTo(exitTime);

        var label = spare.TryPop(out var used) ? used : Objects.Create<Label>(InfoMessageTemplate, Object);
        label.Text = message;
        label.Colour = (colour == default ? Colour.White : colour).WithAlpha(0);
        label.Transform.LocalPosition = new(DefaultTextOffset, 0);
        label.Object.ChildIndex = int.MaxValue;
        label.Object.Active = true;

        var sequence = Tweens.Sequence().BindTo(this).OnComplete(() => Retire(label));
        Glide(sequence, label, MoveTextOffset, alpha: 1).Wait(waitDuration);
        Glide(sequence, label, DisappearPosition, alpha: 0);
        shown.Add((sequence, MoveDuration + waitDuration));
    }

    static Sequence Glide(Sequence sequence, Label label, Vector2 to, float alpha) => sequence
        .Append(label.Transform.TweenLocalPosition(new(to, 0), MoveDuration).Eased(Ease.OutQuart))
        .Join(label.TweenAlpha(alpha, MoveDuration).Eased(Ease.OutQuart));

    void Retire(Label label)
    {
        label.Object.Active = false;
        spare.Push(label);
    }
}
