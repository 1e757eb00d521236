namespace ActionKit;

public enum CooldownState { Idle, Consuming, Stopped, Refilling }

/// <summary>Is used up, pauses and fills again. As a timer it lasts <see cref="Consumption"/>; stopped means time is up.</summary>
public sealed class Cooldown
{
    /// <summary>Seconds between the end of a use and the start of the refill.</summary>
    const float PauseOnEmpty = 0.1f;

    /// <summary>It can be started again before it is full.</summary>
    public bool CanInterruptRefill;

    /// <summary>Seconds that a use lasts.</summary>
    public float Consumption = 0.1f;

    /// <summary>Seconds to fill again; may change meanwhile.</summary>
    public float Refill = 10;

    float elapsed;

    [Dormant] public Signal<CooldownState> StateChanged { get; } = new();

    public CooldownState State { get; private set; }

    public bool Ready => State == CooldownState.Idle || (State == CooldownState.Refilling && CanInterruptRefill);

    /// <summary>1 when idle, 0 until the refill begins, then its share.</summary>
    public float Progress => State switch
    {
        CooldownState.Idle => 1,
        CooldownState.Refilling => Refill > 0 ? Maths.Clamp01(elapsed / Refill) : 1,
        _ => 0,
    };

    /// <summary>Seconds until it is full again. It goes on from what is written.</summary>
    public float Left
    {
        get => (1 - Progress) * Refill;
        set
        {
            Enter(value > 0 ? CooldownState.Refilling : CooldownState.Idle);
            elapsed = MathF.Max(0, Refill - value);
        }
    }

    float Length => State switch
    {
        CooldownState.Consuming => Consumption,
        CooldownState.Stopped => PauseOnEmpty,
        CooldownState.Refilling => Refill,
        _ => 0,
    };

    [Dormant] public void Initialise() => Enter(CooldownState.Idle);

    /// <summary>Nothing unless it is ready.</summary>
    public void Start()
    {
        if (Ready) Enter(CooldownState.Consuming);
    }

    /// <summary>Ends a use early.</summary>
    [Dormant]
    public void Stop()
    {
        if (State == CooldownState.Consuming) Enter(CooldownState.Stopped);
    }

    /// <summary>At most one change a tick, so that an owner who polls sees every state.</summary>
    public void Tick(float step)
    {
        if (State == CooldownState.Idle || step <= 0) return;
        elapsed += step;
        if (elapsed < Length) return;
        Enter(State switch
        {
            CooldownState.Consuming => CooldownState.Stopped,
            CooldownState.Stopped => CooldownState.Refilling,
            _ => CooldownState.Idle,
        });
    }

    void Enter(CooldownState state)
    {
        elapsed = 0;
        if (State == state) return;
        State = state;
        StateChanged.Raise(state);
    }
}
