using ActionKit;

namespace Game;

/// <summary>A skill as its button shows it.</summary>
[Shared]
public sealed record RobotSkillStruct
{
    /// <summary>The id of its marker on the robot's body, and of its card.</summary>
    public string AbilityId = "";

    [Dormant] public RobotSkillsType SkillType;
    [Term] public string SkillName = "", SkillDescription = "";
    public AssetRef<Sprite> SkillFrameReference, SkillSpriteReference;

    /// <summary>Aimed by dragging the button, rather than used with a tap.</summary>
    public bool IsDraggable;

    /// <summary>Shared by all readers: whoever counts down makes a copy.</summary>
    public Cooldown Cooldown = new();
}
