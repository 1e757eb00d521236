namespace Engine;

// Playing, jumping and completing are all one thing: seeking a moment, with callbacks or without.
public abstract partial class Tween
{
    /// <summary>A sum of frames may fall this short of the moment that it means.</summary>
    const double Rounding = 1e-4;

    // Since the start, with the delay. A double, because an endless tween may run for hours.
    double time;
    int loopsDone, shownLoop, moves;
    bool reached;

    internal float Delay { get; set; }
    internal int Loops { get; set; } = 1;
    internal bool GoesBackAndForth { get; set; }

    internal Ease Ease { get; set; } = Ease.OutQuad;
    internal Curve? Curve { get; set; }
    internal float Amplitude { get; set; } = 1;

    /// <summary>Seconds of one elastic swing; 0 for the usual share of the length.</summary>
    internal float Period { get; set; }

    /// <summary>Seconds of one loop.</summary>
    private protected float Length { get; set; }

    /// <summary>It stands at its end, whether it played or jumped there.</summary>
    internal bool IsPassed => loopsDone == Loops;

    int MostLoops => Loops == Endless ? int.MaxValue : Loops;

    internal void Seek(double moment, bool quietly)
    {
        if (!Survives()) return;
        double played = moment - Delay;
        if (played < -Rounding)
        {
            Rewind();
            time = moment;
            return;
        }

        int loops = played >= Duration - Rounding ? Loops : Length > 0 ? (int)((played + Rounding) / Length) : 0;
        if (loops == Loops && IsPassed && Parent is not null) return;
        MoveTo(moment, loops, (float)Math.Max(0, loops == 0 ? played : played - (double)loops * Length), quietly);
    }

    /// <summary>Back to before its turn, with its start values.</summary>
    internal void Rewind()
    {
        if (!reached || !Survives()) return;
        reached = IsComplete = false;
        loopsDone = shownLoop = 0;
        Show(0, quietly: true);
        Restart();
    }

    /// <summary>Sets the values at a share of the way through one loop; an ease may overshoot 0 and 1.</summary>
    private protected abstract void Show(float share, bool quietly);

    /// <summary>A loop begins again from the front.</summary>
    private protected virtual void Restart() { }

    /// <summary>An endless sequence has no shares, only seconds.</summary>
    private protected float SecondsIntoLoop { get; private set; }

    void MoveTo(double moment, int loops, float secondsIntoLoop, bool quietly)
    {
        int move = ++moves;
        time = moment;
        reached = true;
        if (loops < loopsDone) IsComplete = false;
        if (quietly || loops < loopsDone) loopsDone = Math.Min(loops, MostLoops - 1);

        bool endedLoop = loopsDone < loops;
        while (loopsDone < loops)
        {
            ShowInLoop(1, quietly);
            if (Interrupted()) return;
            loopsDone++;
            if (!quietly) Raise(Cycled);
            if (Interrupted()) return;
        }
        if (!IsPassed && (secondsIntoLoop > 0 || !endedLoop))
        {
            SecondsIntoLoop = secondsIntoLoop;
            ShowInLoop(Length > 0 ? secondsIntoLoop / Length : 0, quietly);
        }
        if (IsPassed && !quietly && !Interrupted()) Finish();

        // A callback has killed it, or has sent it somewhere else.
        bool Interrupted() => IsOver || moves != move;
    }

    void ShowInLoop(float share, bool quietly)
    {
        bool backwards = IsBackwards(loopsDone);
        if (shownLoop != loopsDone && !backwards) Restart();
        shownLoop = loopsDone;
        Show(Eased(backwards ? 1 - share : share), quietly || backwards);
        if (IsActive) Raise(Stepped);
    }

    void ShowEnd() => Show(Eased(IsBackwards(Loops - 1) ? 0 : 1), quietly: true);

    bool IsBackwards(int loop) => GoesBackAndForth && loop % 2 == 1;

    float Eased(float share) =>
        Curve?.Evaluate(float.Lerp(Curve.FirstTime, Curve.LastTime, share))
        ?? Ease.At(share, Amplitude, Period > 0 ? Period / Length : Eases.UsualPeriod);
}
