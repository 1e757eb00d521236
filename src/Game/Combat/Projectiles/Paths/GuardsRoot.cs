using ActionKit;

namespace Game;

/// <summary>Spins, with the guards that hang on it, for a while; then it disables itself.</summary>
public sealed class GuardsRoot : Script
{
    /// <summary>Seconds.</summary>
    public float Duration;

    /// <summary>Degrees a second.</summary>
    public float Speed = 1;

    public FeedbackPlayer? StopFeedback;

    float age;

    protected override void OnActivated() => (age, Transform.Rotation) = (0, Quaternion.Identity);

    protected override void OnFrame(float dt)
    {
        if (age > Duration)
        {
            StopFeedback?.Play();
            Enabled = false;
        }
        age += dt;
        Transform.Rotation = Quaternion.FromYaw(Speed * age);
    }
}
