namespace OrvennaGames.PlexaCore;

/// <summary>A tween on the <see cref="Ticker"/>. It gives a linear <see cref="rate"/>, which <see cref="Easings"/> can shape.</summary>
public sealed class Rudoda
{
    Action<Rudoda>? completeHandler, updateHandler;
    long? lastBeat;

    /// <summary>Seconds of one loop.</summary>
    public float loopTime { get; set; }

    /// <summary>Seconds since the start, the delay included.</summary>
    public float current { get; set; }

    /// <summary>Progress within the present loop, from 0 to 1.</summary>
    public float rate { get; set; }

    /// <summary>Seconds before the first loop.</summary>
    public float delay { get; set; }

    /// <summary>0 is endless.</summary>
    public int loops { get; set; } = 1;

    /// <summary>Every second loop runs backwards.</summary>
    public bool yoyo { get; set; }

    public bool disposeAfterComplete { get; set; }
    public bool isDisposed { get; set; }

    /// <summary>Seconds of all loops, without the delay.</summary>
    public float total => loopTime * loops;

    public static Rudoda Play(float time) => new Rudoda().ResetTime(time).Start();

    public Rudoda ResetTime(float time)
    {
        loopTime = time;
        current = 0;
        return this;
    }

    /// <summary>Goes on from where it was stopped. A disposed tween stays ended.</summary>
    public Rudoda Start()
    {
        if (isDisposed) return this;
        Ticker.onSpanTick.Add(Tick);
        Update();
        return this;
    }

    public Rudoda Stop()
    {
        Ticker.onSpanTick.Remove(Tick);
        return this;
    }

    public Rudoda Pause() => Stop();
    public Rudoda Restart() => ResetTime(loopTime).Start();

    public Rudoda OnUpdate(Action<Rudoda>? handler)
    {
        updateHandler = handler;
        return this;
    }

    public Rudoda OnComplete(Action<Rudoda>? handler)
    {
        completeHandler = handler;
        return this;
    }

    /// <summary>Disposes it when it completes.</summary>
    public Rudoda Once()
    {
        disposeAfterComplete = true;
        return this;
    }

    public Rudoda SetLoops(int loops, bool yoyo = false)
    {
        this.loops = loops;
        this.yoyo = yoyo;
        return this;
    }

    public Rudoda SetDelay(float delay)
    {
        this.delay = delay;
        return this;
    }

    public void Tick(TimeSpan span)
    {
        // Restarted by its own completion it is called again in the same firing, and after a long frame for ever.
        if (Ticker.Beat is { } beat && beat == lastBeat) return;
        lastBeat = Ticker.Beat;
        current += (float)span.TotalSeconds;
        Update();
    }

    public void Update() => Show(current - delay);

    /// <param name="complete">First jumps to the end, with the last update and the completion.</param>
    public void Dispose(bool complete = false)
    {
        if (isDisposed) return;
        isDisposed = true;
        if (complete)
        {
            current = delay + total;
            Show(total);
        }
        Stop();
        completeHandler = updateHandler = null;
    }

    void Show(float elapsed)
    {
        if (elapsed < 0) return;
        bool isOver = loops != 0 && elapsed >= total;
        rate = !isOver ? RateAt(elapsed) : yoyo && loops % 2 == 0 ? 0 : 1;
        Tell(updateHandler);
        if (!isOver) return;

        Stop();
        Tell(completeHandler);
        if (disposeAfterComplete) Dispose();
    }

    float RateAt(float elapsed)
    {
        if (loopTime <= 0) return 1;
        float forwards = elapsed % loopTime / loopTime;
        bool isBackwards = yoyo && MathF.Floor(elapsed / loopTime) % 2 == 1;
        return Math.Clamp(isBackwards ? 1 - forwards : forwards, 0, 1);
    }

    void Tell(Action<Rudoda>? handler)
    {
        try
        {
            handler?.Invoke(this);
        }
        catch (Exception error)
        {
            Log.Warning(error.ToString());
        }
    }
}
