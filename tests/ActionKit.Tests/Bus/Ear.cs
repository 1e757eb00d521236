namespace ActionKit.Tests;

/// <summary>Listens on the bus until it is disposed, and keeps what it heard.</summary>
sealed class Ear<T> : IBusListener<T>, IDisposable
{
    readonly Action<T>? react;

    public Ear(Action<T>? react = null)
    {
        this.react = react;
        LevelBus.Add(this);
    }

    public List<T> Heard { get; } = [];

    public void OnBusEvent(T e)
    {
        Heard.Add(e);
        react?.Invoke(e);
    }

    public void Dispose() => LevelBus.Remove(this);
}
