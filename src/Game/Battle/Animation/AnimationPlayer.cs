namespace Game;

/// <summary>The bone animation of a battle object.</summary>
public sealed class AnimationPlayer : Script
{
    /// <summary>False while the object is out of view.</summary>
    public bool IsVisible = true;
}
