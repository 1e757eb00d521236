using ActionKit;

namespace Game;

/// <summary>A skill's button. It knows nothing of the skill: it tells taps from drags, and counts down between uses.</summary>
public abstract class BaseDraggableButton : UpdatedScript
{
    public required Image KnobImage;

    /// <summary>Empties as the skill refills.</summary>
    public required ProgressBar ProgressBar;

    /// <summary>Whole seconds left.</summary>
    public required Label ProgressText;

    /// <summary>Dims the icon for as long as the seconds stand on it.</summary>
    public SceneObject? Veil;

    public FeedbackPlayer? ChargedFeedback;

    /// <summary>Answers a press that comes too early.</summary>
    public FeedbackPlayer? RefusedFeedback;

    /// <summary>It fires at the release, and can be aimed until then; otherwise at the press.</summary>
    public bool IsDraggable;

    bool isStarted;

    /// <summary>Fire without aim.</summary>
    public Signal OnClick { get; } = new();

    public Signal OnStart { get; } = new();
    public Signal<Vector2> OnDrag { get; } = new();

    /// <summary>Fire where the drag has led.</summary>
    public Signal OnEnd { get; } = new();

    /// <summary>The aim is dropped without a shot.</summary>
    public Signal OnCancel { get; } = new();

    /// <summary>Its own; none until it has a skill.</summary>
    public Cooldown? Cooldown { get; private set; }

    protected bool IsInDragState { get; private set; }
    protected bool CanUse => Cooldown is { Ready: true } && isStarted && IsDraggable;

    public void OnPointerDown()
    {
        if (Cooldown is not { Ready: true })
        {
            RefusedFeedback?.Play();
            return;
        }
        (isStarted, IsInDragState) = (IsDraggable, false);
        if (IsDraggable) OnStart.Raise();
        else Fire();
    }

    public virtual void OnPointerDrag(Vector2 direction)
    {
        if (!CanUse) return;
        if (IsInDragState) OnDrag.Raise(direction);
        else IsInDragState = !Maths.Approx(direction.LengthSquared(), 0);
    }

    public virtual void OnPointerUp()
    {
        if (CanUse) Fire();
    }

    /// <summary>An interruption is no shot: the skill stays charged.</summary>
    protected void Cancel()
    {
        if (!isStarted) return;
        (isStarted, IsInDragState) = (false, false);
        OnCancel.Raise();
    }

    public override void CustomUpdate(float deltaTime)
    {
        if (Cooldown is null or { State: CooldownState.Idle }) return;
        Cooldown.Tick(deltaTime);
        ShowProgress(Cooldown);
        if (Cooldown.State == CooldownState.Idle) ChargedFeedback?.Play();
    }

    protected void Bind(AssetRef<Sprite> knobSprite, Cooldown cooldown, CancellationToken cancellation)
    {
        knobSprite.SetLoadedSprite(KnobImage, cancellation);
        Cooldown = Copier.Copy(cooldown);
        Cooldown.CanInterruptRefill = false;
        ShowProgress(Cooldown);
    }

    void Fire()
    {
        var handlers = IsInDragState ? OnEnd : OnClick;
        (isStarted, IsInDragState) = (false, false);
        handlers.Raise();
        Cooldown!.Start();
    }

    void ShowProgress(Cooldown cooldown)
    {
        ProgressBar.Set(1 - cooldown.Progress);
        ProgressText.Object.Active = cooldown.State == CooldownState.Refilling;
        Veil?.Active = ProgressText.Object.Active;
        ProgressText.SetNumber(Maths.CeilToInt(cooldown.Left));
    }
}
