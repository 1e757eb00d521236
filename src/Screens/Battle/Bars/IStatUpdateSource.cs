namespace Screens;

/// <summary>Says when the overlay of stats should look at the robot again.</summary>
public interface IStatUpdateSource
{
    event Action? OnValueChanged;

    void Subscribe();
    void Unsubscribe();
}

/// <summary>Fires in the battle's time, so not during a pause.</summary>
public sealed class EveryNSecondsStatUpdateSource : IStatUpdateSource
{
    public float Seconds = 1;

    CancellationTokenSource? cancellation;

    public event Action? OnValueChanged;

    public void Subscribe()
    {
        Unsubscribe();
        cancellation = new();
        Tasks.Every(Seconds, () => OnValueChanged?.Invoke(), cancellation.Token).Forget();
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
    public event Action? OnValueChanged;

    public void Subscribe() => LevelBus.Add(this);
    public void Unsubscribe() => LevelBus.Remove(this);

    public void OnBusEvent(GameplayStateChanged e)
    {
        if (e == new GameplayStateChanged(GameplayStatesType.Gameplay)) OnValueChanged?.Invoke();
    }
}
