/*
 * FillModifiers must come first, since the other steps read the views it creates.
 * MadnessRoulettePopup then calls ResetGroupPosition, Spin and InvokeOnSpinFinish in that order.
 * Spin only slides the strip; listeners hear of the result from InvokeOnSpinFinish.
 */
namespace Screens;

/// <summary>The strip of the roulette. Its result is settled when it is filled: it always stops on the last item but one.</summary>
public sealed class MadnessRouletteRow : Script
{
    /// <summary>The strip comes to rest with the result this share of an item's width past its origin.</summary>
    public const float Overshoot = 0.05f;

    /// <summary>How often each modifier stands on the strip.</summary>
    const int Rounds = 4;

    const int Blinks = 3;
    const float BlinkSeconds = 0.3f;

    static readonly Template ItemTemplate = new(MadnessViewItem.Build);

    readonly List<MadnessViewItem> modifierViews = [];
    Tween? punch, focus;

    public Signal<MadnessModifier> OnModifierSelected { get; } = new();

    /// <summary>
    /// Five modifiers give 20 items, and the result is index 18, with one more card to its right.
    /// At least one modifier is needed, as an empty strip has no such item.
    /// </summary>
    public MadnessViewItem Result => modifierViews[^2];

    public static SceneObject Build() => Ui.Box("Strip").Sized(0).With(new MadnessRouletteRow());

    public void FillModifiers(IReadOnlyList<MadnessModifier> modifiers, CancellationToken token)
    {
        // Each round is shuffled by itself, so a modifier may stand twice in a row where two
        // rounds meet.
        List<MadnessModifier> strip = [.. Enumerable.Range(0, Rounds).SelectMany(_ => Shuffled(modifiers))];
        // Views from an earlier filling are reused; only the surplus is destroyed.
        for (; modifierViews.Count > strip.Count; modifierViews.RemoveAt(modifierViews.Count - 1))
            Objects.Destroy(modifierViews[^1].Object);
        while (modifierViews.Count < strip.Count)
            modifierViews.Add(Objects.Create<MadnessViewItem>(ItemTemplate, Object));

        foreach (var (index, view) in modifierViews.Index())
        {
            view.Initialize(strip[index], token);
            view.Rect.AnchoredPosition = new(index * (view.Rect.Width + Theme.Gap), 0);
        }
    }

    /// <summary>
    /// Item 1 starts at the origin, so that item 0 fills the window to its left.
    /// </summary>
    public void ResetGroupPosition() =>
        UiRect.AnchoredPosition = UiRect.AnchoredPosition with { X = -modifierViews[1].Rect.AnchoredPosition.X };

    /// <summary>
    /// With a result 280 wide at x 5000, the strip ends at 14 - 5000 = -4986.
    /// </summary>
    public void Spin(float duration) => UiRect
        .TweenAnchoredX(Result.Rect.Width * Overshoot - Result.Rect.AnchoredPosition.X, duration).Eased(Ease.OutSine).Unscaled();

    public void InvokeOnSpinFinish()
    {
        PlayFocusAnimation(Result);
        OnModifierSelected.Raise(Result.Type);
    }

    public void KillAnimations()
    {
        punch?.Kill();
        focus?.Kill();
    }

    static List<MadnessModifier> Shuffled(IEnumerable<MadnessModifier> modifiers)
    {
        List<MadnessModifier> round = [.. modifiers];
        round.Shuffle();
        return round;
    }

    void PlayFocusAnimation(MadnessViewItem view)
    {
        KillAnimations();
        punch = view.Transform.PunchScale(-0.2f, seconds: 1.5f, vibrations: 6, elasticity: 0.3f).Unscaled();
        // Three blinks take 3 × 0.6 = 1.8 seconds, after which the light stays on.
        var blinking = Tweens.Sequence();
        for (int i = 0; i < Blinks; i++)
            blinking.Call(() => view.Light(true)).Wait(BlinkSeconds).Call(() => view.Light(false)).Wait(BlinkSeconds);
        focus = blinking.Call(() => view.Light(true)).Unscaled().BindTo(this);
    }
}
