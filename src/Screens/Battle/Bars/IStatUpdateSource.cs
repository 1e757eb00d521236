namespace Screens;

/// <summary>Says when the overlay of stats should look at the robot again.</summary>
public interface IStatUpdateSource
{
    Signal OnValueChanged { get; }

    void Subscribe();
    void Unsubscribe();
}

/// <summary>Fires in the battle's time, so not during a pause.</summary>
public sealed class EveryNSecondsStatUpdateSource : IStatUpdateSource
{
    public float Seconds = 1;

    CancellationTokenSource? cancellation;

    public Signal OnValueChanged { get; } = new();

    public void Subscribe()
    {
        Unsubscribe();
        cancellation = new();
        Tasks.Every(Seconds, () => OnValueChanged.Raise(), cancellation.Token).Forget();
    }

    public void Unsubscribe()
    {
        cancellation?.Cancel();
        cancellation?.Dispose();
        cancellation = null;
    }
}

/// <summary>Fires when the battle goes on after a popup, which may have brought a card.</summary>
public sealed class OnEnterGameplayStatUpdateSource : IStatUpdateSource, IBusListener<GameplayStateChanged>
{
    public Signal OnValueChanged { get; } = new();

    public void Subscribe() => LevelBus.Add(this);
    public void Unsubscribe() => LevelBus.Remove(this);

    public void OnBusEvent(GameplayStateChanged e)
    {
        if (e == new GameplayStateChanged(GameplayStatesType.Gameplay)) OnValueChanged.Raise();
    }
}
