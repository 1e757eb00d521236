namespace ActionKit;

/// <summary>Plays a handful of effects together: the answer to a hit, a death, a popup. An idle one costs nothing.</summary>
/// <remarks>Effects without a delay happen inside <see cref="Play"/>, so sounds and bursts outlive an enemy that leaves.</remarks>
public sealed class FeedbackPlayer(params Feedback[] effects) : Script
{
    public List<Feedback> Effects = [.. effects];

    /// <summary>Runs in real time: for whatever lies over a stopped battle.</summary>
    public bool Unscaled;

    /// <summary>Plays whenever its object becomes active.</summary>
    public bool PlaysWhenActivated;

    float elapsed, length;
    int plays;
    Vector3? place;

    public FeedbackPlayer() : this([]) { }

    /// <summary>A play ran to its end. Never raised inside <see cref="Play"/>, nor for a play that was stopped.</summary>
    public Signal Completed { get; } = new();

    public bool IsPlaying { get; private set; }
    public bool IsReversed { get; private set; }

    /// <summary>Where this play happens.</summary>
    public Vector3 Position => place ?? Transform.Position;

    /// <summary>Which way this play throws things, if it was told.</summary>
    public Vector3? Direction { get; private set; }

    internal bool IsListed { get; set; }

    /// <summary>Takes in changes to the effects; every play does so itself.</summary>
    public void Initialise()
    {
        length = 0;
        foreach (var effect in Effects) length = MathF.Max(length, effect.Delay + effect.Length);
    }

    /// <summary>From the start, also when it is playing.</summary>
    public void Play() => Begin(reversed: false, null, null);

    /// <inheritdoc cref="Play"/>
    public void PlayAt(Vector3 position, Vector3? direction = null) => Begin(reversed: false, position, direction);

    public void PlayReverse() => Begin(reversed: true, null, null);

    /// <summary>What an unfinished play has changed goes back to how it was.</summary>
    public void Stop()
    {
        bool unfinished = IsPlaying;
        IsPlaying = false;
        foreach (var effect in Effects) effect.Stop(unfinished);
    }

    /// <summary>Stops, and puts everything back to how it was before the first play.</summary>
    public void Reset()
    {
        Stop();
        foreach (var effect in Effects) effect.Reset();
    }

    protected override void OnActivated()
    {
        if (PlaysWhenActivated) Play();
    }

    protected override void OnDeactivated()
    {
        if (IsPlaying) Stop();
    }

    internal void Tick()
    {
        if (IsDestroyed) IsPlaying = false;
        if (!IsPlaying) return;

        // Played on an inactive object there is nothing to watch, but somebody may be waiting for the end.
        elapsed = Object.ActiveInScene ? elapsed + (Unscaled ? Clock.RealDelta : Clock.Delta) : length;
        if (!ShowEffects() || elapsed < length) return;
        IsPlaying = false;
        Completed.Raise();
    }

    void Begin(bool reversed, Vector3? position, Vector3? direction)
    {
        if (IsDestroyed) return;
        if (IsPlaying) Stop();
        Initialise();
        IsPlaying = true;
        IsReversed = reversed;
        elapsed = 0;
        place = position;
        Direction = direction;
        plays++;
        FeedbackRunner.Join(this);
        foreach (var effect in Effects)
        {
            effect.HasBegun = effect.HasEnded = false;
            effect.Prepare(this);
        }
        ShowEffects();
    }

    /// <summary>False when an effect stopped or restarted the play.</summary>
    bool ShowEffects()
    {
        int play = plays;
        for (int i = 0; i < Effects.Count; i++)
        {
            Guard.Run(static call => call.player.Show(call.effect), (player: this, effect: Effects[i]), context: this);
            if (!IsPlaying || play != plays) return false;
        }
        return true;
    }

    void Show(Feedback effect)
    {
        float time = elapsed - (IsReversed ? length - (effect.Delay + effect.Length) : effect.Delay);
        if (time < 0 || effect.HasEnded) return;

        effect.HasEnded = time >= effect.Length || elapsed >= length;
        if (!effect.HasBegun)
        {
            effect.HasBegun = true;
            effect.Begin(this);
        }
        float share = effect.HasEnded ? 1 : time / effect.Length;
        effect.Show(IsReversed ? 1 - share : share);
    }
}
