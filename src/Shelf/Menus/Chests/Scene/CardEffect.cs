/*
 * Turn does each flip in two halves of 0.2 seconds: the visible side narrows to its edge, the
 * sides are swapped while nothing can be seen, and the other side widens. ChangeRootCards and
 * ChangeBackSide swap at once through Show, without a tween. FlipBackAfterDelay does nothing until
 * a caller runs it as a coroutine.
 */
using System.Collections;

namespace Game;

/// <summary>Flips a card with two sides. Only one of them shows at any time.</summary>
public sealed class CardEffect : Script
{
    const float HalfTurnSeconds = 0.2f, FlipBackDelay = 2;

    /// <summary>
    /// Zero width at full height, which looks like a card seen edge on.
    /// </summary>
    static readonly Vector3 OnEdge = new(0, 1, 1);

    public SceneObject BackRoot = null!, FrontRoot = null!;

    /// <summary>Shown while the card lies with its back up.</summary>
    public SceneObject FlipBackSide = null!;

    public bool IsBackSide = true;

    Sequence? flip;

    public void FlipCard() => AnimateCard();
    public void AnimateCard() => Turn(FrontRoot, BackRoot);
    public void AnimateBackSide() => Turn(BackRoot, FrontRoot);
    public void ChangeRootCards() => Show(IsBackSide ? BackRoot : FrontRoot);
    public void ChangeBackSide() => Show(FrontRoot);

    public IEnumerator FlipBackAfterDelay()
    {
        yield return Wait.Seconds(FlipBackDelay);
        AnimateCard();
    }

    void Turn(SceneObject from, SceneObject to)
    {
        // The running flip is brought to its end first, so that two sequences never scale the same
        // sides.
        flip?.Complete();
        flip = Tweens.Sequence().BindTo(this)
            .Append(from.Transform.TweenScale(OnEdge, HalfTurnSeconds).Eased(Ease.InSine))
            .Call(() =>
            {
                // Show resets the scale to full, so the edge scale has to be set after it.
                Show(to);
                to.Transform.LocalScale = OnEdge;
            })
            .Append(to.Transform.TweenScale(Vector3.One, HalfTurnSeconds).Eased(Ease.InSine))
            .Call(() => FlipBackSide.Active = to == BackRoot);
    }

    void Show(SceneObject side)
    {
        BackRoot.Active = side == BackRoot;
        FrontRoot.Active = side == FrontRoot;
        side.Transform.LocalScale = Vector3.One;
    }
}
