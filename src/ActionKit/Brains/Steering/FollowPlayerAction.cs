namespace ActionKit;

/// <summary>Keeps an ally at the robot's side, and makes the robot its target.</summary>
public sealed class FollowPlayerAction : MoveToTargetAction
{
    public FollowPlayerAction() => StopDistance = 2.5f;

    /// <summary>Whom it follows.</summary>
    public Character? Owner { get => field.Live() ?? LevelManager.Player; set; }

    protected override Vector3 Course()
    {
        Brain.Target = Owner?.Transform;
        return base.Course();
    }
}
