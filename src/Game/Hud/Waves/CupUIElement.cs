/*
 * Draws one marker's state and moves it between states. The three setters go through SetState,
 * which ignores a state already applied and either applies the new one at once or turns the marker
 * by its horizontal scale. Apply is where the picture, tint, spark and breathing change; in a turn
 * it runs at zero width, so the swap is not seen.
 */
namespace Game;

public enum CupState { Locked = 0, Unlocked = 1, Active = 2 }

/// <summary>A marker on a road. It turns over when its state changes, and breathes while it is the current one.</summary>
public sealed class CupUIElement : Component
{
    const float HalfFlipSeconds = 0.2f, BreathSeconds = 0.6f, BreathScale = 1.15f;

    public Image BackgroundImage = null!, IconImage = null!;
    /// <summary>Shown while it is the current one.</summary>
    public SceneObject? Spark;
    public Sprite? BackgroundSprite, LockedBackgroundSprite;
    public Colour ActiveTint = new(1, 0, 0);
    public AssetRef<AudioClip> FlipSound;

    Tween? breath, flip;

    /// <summary>None until it is first told.</summary>
    public CupState? State { get; private set; }

    public void SetIcon(Sprite sprite) => IconImage.Sprite = sprite;
    public void SetLocked(bool instant) => SetState(CupState.Locked, instant);
    public void SetUnlocked(bool instant) => SetState(CupState.Unlocked, instant);
    public void SetActive(bool instant) => SetState(CupState.Active, instant);

    public void SetState(CupState state, bool instant)
    {
        if (state == State) return;
        flip?.Complete();
        if (instant)
        {
            Apply(state);
            return;
        }
        if (FlipSound.IsValid) Audio.Play(FlipSound);
        // Narrows for 0.2 seconds, applies the state, then widens for another 0.2, so a turn lasts
        // 0.4 in all.
        flip = Tweens.Sequence().Unscaled().BindTo(this)
            .Append(Transform.TweenScaleX(0, HalfFlipSeconds)).Call(() => Apply(state)).Append(Transform.TweenScaleX(1, HalfFlipSeconds));
    }

    void Apply(CupState state)
    {
        State = state;
        bool isCurrent = state == CupState.Active;
        Spark?.Active = isCurrent;
        BackgroundImage.Sprite = state == CupState.Locked ? LockedBackgroundSprite : BackgroundSprite;
        BackgroundImage.Colour = isCurrent ? ActiveTint : Colour.White;

        // The old breath may stop at a scale between 1 and 1.15, so the plate is set back to one
        // before it breathes again or rests.
        breath?.Kill();
        var plate = BackgroundImage.Transform;
        plate.LocalScale = Vector3.One;
        if (isCurrent) breath = plate.TweenScale(BreathScale, BreathSeconds).Eased(Ease.InOutSine).BackAndForth().Unscaled().BindTo(this);
    }
}
