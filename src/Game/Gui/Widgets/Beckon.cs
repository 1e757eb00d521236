namespace Game;

/// <summary>Marks the one thing to press next: its object swells twice, rests, and does so again.</summary>
public sealed class Beckon : Script
{
    const float RestSeconds = 1.5f;

    /// <summary>How much larger the first and the second beat make it.</summary>
    public float FirstBeat = 0.15f, SecondBeat = 0.1f;

    Tween? beating;

    protected override void OnActivated() => beating = Tweens.Sequence().BindTo(this).Wait(RestSeconds)
        .Append(Transform.TweenScale(1 + FirstBeat, 0.2f).Eased(Ease.InQuad)).Append(Transform.TweenScale(1, 0.3f).Eased(Ease.OutQuad))
        .Append(Transform.TweenScale(1 + SecondBeat, 0.3f).Eased(Ease.InQuad)).Append(Transform.TweenScale(1, 0.4f).Eased(Ease.OutQuad))
        .Looped();

    protected override void OnDeactivated()
    {
        beating?.Kill();
        Transform.LocalScale = Vector3.One;
    }
}
