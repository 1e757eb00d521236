namespace Game;

/// <summary>An animation that culling stops while its object is out of view.</summary>
public interface IAnimationComponent
{
    void SetVisible(bool visible);
}

public sealed class AnimatorComponent(Animator animator) : IAnimationComponent
{
    public void SetVisible(bool visible) => animator.Enabled = visible;
}
