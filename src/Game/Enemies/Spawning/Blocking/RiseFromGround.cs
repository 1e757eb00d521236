namespace Game;

/// <summary>Shoots up out of the ground whenever it is activated.</summary>
public sealed class RiseFromGround : Script
{
    /// <summary>Seconds; each takes a time of its own, so that a row of them ripples.</summary>
    public float Shortest = 0.35f, Longest = 0.8f;

    protected override void OnActivated()
    {
        Transform.LocalScale = new(1, 0.01f, 1);
        Transform.TweenScaleY(1, Rand.Range(Shortest, Longest)).Eased(Ease.OutBack);
    }
}
