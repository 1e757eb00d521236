/*
 * Builds tweens that move, tint, fade or scroll UI elements by handing Tweens.Of a getter, a
 * setter and the element as target. The getter runs once, when the tween first shows a value, so a
 * delayed tween starts from whatever the element holds by then. As the element is the target, its
 * destruction kills the tween, and Tweens.KillOf finds it.
 */
namespace Engine;

/// <summary>Tweens of UI elements. Like all others they run in scaled time unless told otherwise.</summary>
public static class UiTweens
{
    extension(UiRect rect)
    {
        public Tween TweenAnchored(Vector2 to, float seconds) =>
            Tweens.Of(rect, () => rect.AnchoredPosition, v => rect.AnchoredPosition = v, to, seconds);

        // Y is read afresh at each write, so this can run beside TweenAnchoredY, whereas
        // TweenAnchored writes both axes.
        public Tween TweenAnchoredX(float to, float seconds) =>
            Tweens.Of(rect, () => rect.AnchoredPosition.X, x => rect.AnchoredPosition = new(x, rect.AnchoredPosition.Y), to, seconds);

        public Tween TweenAnchoredY(float to, float seconds) =>
            Tweens.Of(rect, () => rect.AnchoredPosition.Y, y => rect.AnchoredPosition = new(rect.AnchoredPosition.X, y), to, seconds);
    }

    public static Tween TweenColour(this Graphic graphic, Colour to, float seconds) =>
        Tweens.Of(graphic, () => graphic.Colour, colour => graphic.Colour = colour, to, seconds);

    /// <summary>
    /// An ease may overshoot: from 0 to 1, a share of 1.1 gives 1.1, which is written as 1.
    /// </summary>
    public static Tween TweenAlpha(this Graphic graphic, float to, float seconds) =>
        Tweens.Of(graphic, () => graphic.Alpha, alpha => graphic.Alpha = Maths.Clamp01(alpha), to, seconds);

    public static Tween TweenAlpha(this UiGroup group, float to, float seconds) =>
        Tweens.Of(group, () => group.Alpha, alpha => group.Alpha = alpha, to, seconds);

    public static Tween TweenValue(this Slider slider, float to, float seconds) =>
        Tweens.Of(slider, () => slider.Value, value => slider.Value = value, to, seconds);

    /// <summary>1 is the top, 0 the bottom.</summary>
    public static Tween TweenVertical(this ScrollView view, float to, float seconds) =>
        Tweens.Of(view, () => view.VerticalPosition, position => view.VerticalPosition = position, to, seconds);

    /// <summary>0 is the left end, 1 the right.</summary>
    public static Tween TweenHorizontal(this ScrollView view, float to, float seconds) =>
        Tweens.Of(view, () => view.HorizontalPosition, position => view.HorizontalPosition = position, to, seconds);
}
