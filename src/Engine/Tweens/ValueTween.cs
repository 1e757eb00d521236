namespace Engine;

/// <summary>Reads a value when its turn comes and from then on writes what <c>between(start, share)</c> makes of it.</summary>
sealed class ValueTween<T> : Tween where T : struct
{
    readonly Func<T> read;
    readonly Action<T> write;
    readonly Func<T, float, T> between;
    T? start;

    public ValueTween(float seconds, Func<T> read, Action<T> write, Func<T, float, T> between)
    {
        Length = MathF.Max(0, seconds);
        this.read = read;
        this.write = write;
        this.between = between;
    }

    private protected override void Show(float share, bool quietly)
    {
        try
        {
            write(between(start ??= read(), share));
        }
        catch (Exception error)
        {
            // It would fail again in every frame.
            Log.Exception(error, Target ?? Owner);
            Kill();
        }
    }
}
