using ActionKit;

namespace Game;

/// <summary>Holds the shoot button for as long as the auto-aim has a target.</summary>
public class CharacterAutoShoot : UpdatedScript
{
    /// <summary>Seconds between two looks.</summary>
    const float PollInterval = 0.1f;

    public CharacterAutoAim? AutoAim;

    float timer;
    (bool HasTarget, ButtonState Button) seen;

    public override void CustomUpdate(float deltaTime)
    {
        if ((timer += deltaTime) < PollInterval || InputManager.Instance is not { } input) return;

        timer = 0;
        var now = (AutoAim.Live()?.Target is not null, input.ShootButton.State);
        if (now == seen) return;

        seen = now;
        if (seen.HasTarget) input.PressShoot();
        else input.ReleaseShoot();

        // Noted after our own press, so that the next look notices when somebody else has let the button go.
        seen.Button = input.ShootButton.State;
    }
}
