namespace Game;

/// <summary>The look and timing of one transition. Times are real seconds.</summary>
[Shared]
public sealed class TransitionSettings
{
    /// <summary>The half that covers, and the half that uncovers.</summary>
    public Template TransitionIn = null!, TransitionOut = null!;

    public Vector2 ReferenceResolution = new(1920, 1080);
    [Dormant] public bool BlockRaycasts = true;
    [Dormant] public ColorTintMode ColorTintMode;
    public Colour ColorTint = Colour.White;

    /// <summary>A cut-out is not tinted.</summary>
    [Dormant] public bool IsCutoutTransition, FlipX, FlipY;

    /// <summary>The speed of the halves' animators.</summary>
    public float TransitionSpeed = 1;

    /// <summary>The times follow the speed.</summary>
    [Dormant] public bool AutoAdjustTransitionTime = true;

    /// <summary>The length of the entry, and again of the hold.</summary>
    public float TransitionTime = 1.5f;

    /// <summary>From the start of the exit to the end.</summary>
    public float DestroyTime = 3;

    public float Adjusted(float seconds) => AutoAdjustTransitionTime && TransitionSpeed > 0 ? seconds / TransitionSpeed : seconds;
}

public enum ColorTintMode
{
    Multiply = 0,

    // Dormant.
    Add = 1,
}
