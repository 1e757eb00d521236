using ActionKit;

namespace Game;

/// <summary>Gives the robot's skills to buttons that press themselves, instead of to those that the player presses.</summary>
public sealed class AutoButtonManager : ButtonManager
{
    public List<AutoUseDraggableButton> AutoUseButtons = [];

    /// <summary>Which of the two lists serves.</summary>
    public bool UseAutoButton;

    public override void InitializeSpecialAbilities(Character character, CancellationToken cancellation)
    {
        if (!UseAutoButton)
        {
            base.InitializeSpecialAbilities(character, cancellation);
            return;
        }
        foreach (var (i, button) in AutoUseButtons.Index()) button.Object.Active = i < Skills.Length;
        foreach (var (skill, button) in Skills.Zip(AutoUseButtons))
        {
            button.Initialize(character, skill.Cooldown, skill.SkillSpriteReference, cancellation);
            AbilityMarker.On<AbilityMarker>(character, skill.AbilityId).Require<AbilityInputHandler>().Initialize(button);
        }
    }
}
