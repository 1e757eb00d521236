namespace ActionKit;

/// <summary>One effect of a <see cref="FeedbackPlayer"/>. An effect whose target is unset or gone does nothing.</summary>
public abstract class Feedback
{
    /// <summary>Seconds after the start of the play.</summary>
    public float Delay;

    internal bool HasBegun { get; set; }
    internal bool HasEnded { get; set; }

    /// <summary>Seconds; 0 for what happens in a moment.</summary>
    protected internal virtual float Length => 0;

    /// <summary>At the start of a play, before any delay.</summary>
    protected internal virtual void Prepare(FeedbackPlayer player) { }

    protected internal virtual void Begin(FeedbackPlayer player) { }

    /// <summary>The share rises to exactly 1, or in reverse falls to 0.</summary>
    protected internal virtual void Show(float share) { }

    /// <summary>Ends what it started, and puts back what an unfinished play has changed.</summary>
    protected internal virtual void Stop(bool unfinished) { }

    /// <summary>Puts back what all plays have changed.</summary>
    protected internal virtual void Reset() { }
}
