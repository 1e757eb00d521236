namespace ActionKit;

/// <summary>Lets the virtual camera beside it show more of where the character it follows is aiming and going.</summary>
public sealed class CameraLean : Script
{
    /// <summary>Units towards the aim.</summary>
    const float TowardsAim = 1;

    /// <summary>Seconds of the walk that it looks ahead.</summary>
    const float Foresight = 0.25f;

    /// <summary>Seconds for two thirds of a change: long, since an auto-aim may switch sides several times a second.</summary>
    const float Lag = 0.6f;

    Character? followed;
    CharacterAutoAim? autoAim;

    protected override void OnFrame(float dt)
    {
        var camera = Require<VirtualCamera>();
        if (camera.FollowTarget.Live()?.Get<Character>() is not { } character) return;
        if (character != followed) (followed, autoAim) = (character, character.Ability<CharacterAutoAim>());

        var aim = autoAim.Live()?.Aim.From(character.Transform.Position) ?? Vector3.Zero;
        var walk = character.Controller?.CurrentMovement ?? Vector3.Zero;
        camera.LookAhead = Vector3.Lerp(camera.LookAhead, aim * TowardsAim + walk * Foresight, Maths.Damp(1 / Lag, dt));
    }
}
