namespace Game;

/// <summary>Names the parameter that sets the pace of an ally's animation.</summary>
public sealed class AnimatorConnector : Component
{
    public Animator? Animator;
    public string Parameter = "speedMultiplier";
}
