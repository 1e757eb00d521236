/*
 * Draws one wave's marker and moves it between locked, unlocked and active. The three state
 * setters go through Change, which ignores the state already shown and either calls Show at once
 * or runs a flip that calls it halfway. Show alone writes State, together with face, glow and
 * breath, so the picture and the reported state change as one.
 */
namespace Screens;

/// <summary>A marker on a track that flips from one state to the next and breathes while it is the current one, in unscaled time.</summary>
public sealed class CupUIElement : Script
{
    public const float Size = 112;

    const float HalfFlipSeconds = 0.2f, BreathScale = 1.2f, BreathSeconds = 0.7f;

    static readonly Colour ActiveColour = new(1, 0.4f, 0.45f);

    Image face = null!, icon = null!;
    SceneObject glow = null!;
    Tween? breath, flip;

    /// <summary>It changes in the middle of a flip.</summary>
    public CupState State { get; private set; }

    public static SceneObject Build()
    {
        var cup = new CupUIElement();
        return Ui.Box("Cup").Sized(Size).Holding(
            Ui.Image(Lights.Glow).Tinted(Theme.Gold).Sized(2.2f * Size).As(out cup.glow),
            Ui.Image().Sized(Size).As(out cup.face).Holding(Ui.Icon(size: 0.66f * Size).As(out cup.icon))).With(cup);
    }

    public void SetLocked(bool instant) => Change(CupState.Locked, instant);
    public void SetUnlocked(bool instant) => Change(CupState.Unlocked, instant);
    public void SetActive(bool instant) => Change(CupState.Active, instant);
    public void SetIcon(Sprite? sprite) => icon.Sprite = sprite;

    /// <summary>
    /// State starts as Locked, the enum's 0, so this call passes the check in Change and gives the
    /// face its first plate.
    /// </summary>
    protected override void OnCreated() => SetUnlocked(instant: true);

    void Change(CupState state, bool instant)
    {
        if (state == State) return;
        flip?.Complete();
        // The flip swaps the face at 90 degrees, edge-on, where the change can't be seen; its two
        // halves take 0.4 seconds.
        if (instant) Show(state);
        else flip = Tweens.Sequence().Unscaled().BindTo(this).Append(Turn(90)).Call(() => Show(state)).Append(Turn(0));
    }

    Tween Turn(float degrees) => Transform.TweenLocalEuler(new(0, degrees, 0), HalfFlipSeconds);

    void Show(CupState state)
    {
        State = state;
        bool isActive = state == CupState.Active;
        glow.Active = isActive;
        face.Sprite = state == CupState.Locked ? Plates.Face(Theme.Night, Size / 2, glossy: false) : Plates.Face(Theme.Yellow, Size / 2);
        face.Colour = isActive ? ActiveColour : Colour.White;

        breath?.Kill();
        // A killed breath can leave the scale anywhere from 1 to 1.2, and the next must start from
        // 1.
        Transform.LocalScale = Vector3.One;
        if (isActive) breath = Transform.TweenScale(BreathScale, BreathSeconds).Eased(Ease.InOutSine).BackAndForth().Unscaled();
    }
}

/// <summary>Still to come, passed, or the current one.</summary>
public enum CupState { Locked = 0, Unlocked = 1, Active = 2 }
