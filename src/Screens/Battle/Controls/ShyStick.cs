namespace Screens;

/// <summary>Keeps the stick on this object out of sight, unless the pointer is on it or drags it. Keys work it all the same.</summary>
/// <param name="offersItself">
/// It shows faintly while it rests, until keys or a gamepad have moved it: a player with only a mouse must find it. Whoever has ever
/// walked by keys sees it only after standing still for long.
/// </param>
public sealed class ShyStick(bool offersItself) : Script, IBusListener<NamedEvent>
{
    const float FadeSeconds = 0.15f;

    /// <summary>How plainly it offers itself.</summary>
    const float OfferAlpha = 0.7f;

    /// <summary>Seconds of a battle without a key to walk until it does so; later for who has walked by keys before.</summary>
    const float OfferDelay = 1, LateOfferDelay = 12;

    const string WalkedByKeys = "WalkedByKeys";

    TouchJoystick stick = null!;
    UiGroup group = null!;
    bool isWanted, knowsKeys, isBossEntering;
    float waited, delay;

    /// <summary>A lesson shows it to whoever plays with the mouse.</summary>
    public bool IsTaught { get; set; }

    protected override void OnCreated()
    {
        stick = Require<TouchJoystick>();
        group = GetOrAdd<UiGroup>();
        group.Alpha = 0;
        delay = CustomPlayerPrefs.GetBool(WalkedByKeys) ? LateOfferDelay : OfferDelay;
    }

    protected override void OnActivated() => this.ListenToBus();

    protected override void OnDeactivated() => isBossEntering = false;

    /// <summary>The bands at a boss's entrance would cut it in two.</summary>
    public void OnBusEvent(NamedEvent e) => isBossEntering = e.Name switch
    {
        BossCurtain.ShowStart => true,
        BossCurtain.ShowEnd => false,
        _ => isBossEntering,
    };

    protected override void OnFrame(float dt)
    {
        // Not judged anew during a drag: the stick stays while it is dragged, and stays away when the aim crosses it.
        if (!Input.IsDown(Key.MouseLeft) || Input.WasPressed(Key.MouseLeft)) isWanted = UiRect.ContainsScreen(Input.Pointer);
        if (offersItself && !knowsKeys && stick.IsSteered)
        {
            knowsKeys = true;
            CustomPlayerPrefs.SetBool(WalkedByKeys, true);
        }
        waited += dt;

        float wanted = isBossEntering ? 0
            : isWanted || IsTaught && Input.Device == InputDevice.Mouse ? 1
            : offersItself && !knowsKeys && waited > delay ? OfferAlpha
            : 0;
        group.Alpha = Maths.MoveTowards(group.Alpha, wanted, Clock.RealDelta / FadeSeconds);
    }
}
