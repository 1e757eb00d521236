using ActionKit;

namespace Game;

/// <summary>Names the parameter that sets the pace of an ally's animation.</summary>
public sealed class AnimatorConnector : Component
{
    public Animator? Animator;
    public string Parameter = "speedMultiplier";
}

/// <summary>The pace of an ally's animation.</summary>
public sealed class AnimatorSpeedModule : IAdditionalCharacterModule
{
    public float Speed;

    public void Configure(Character character)
    {
        if (character.Get<AnimatorConnector>() is { } connector) connector.Animator?.SetFloat(connector.Parameter, Speed);
    }
}
