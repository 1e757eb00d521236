/*
 * Gives the robot's skills to the on-screen buttons in two steps. JoinBattle reads the skills from
 * the run, and the SpawnComplete event then hands each button its look, its cooldown and the input
 * handler of its ability on the robot. The skills must be there before the spawn, or every button
 * is hidden.
 */
namespace Screens;

/// <summary>Pairs the robot's skills with the buttons when it has spawned. Buttons that get none are hidden.</summary>
public class ButtonManager : Script, IBusListener<LevelEvent>, IBattleParticipant
{
    public List<DraggableButton> DraggableButtons = [];

    protected RobotSkillStruct[] Skills { get; private set; } = [];

    public void JoinBattle(BattleStart start) => Initialize(start.Run);

    public void Initialize(LevelSaveData levelSaveData) =>
        Skills = ServiceLocator.GetManager<VehicleManager>().GetSkills(levelSaveData.Robot);

    public virtual void InitializeSpecialAbilities(Character character, CancellationToken cancellation)
    {
        // Skills and buttons pair by position: with two skills and three buttons the third is
        // hidden, and skills beyond the last button get none.
        foreach (var (i, button) in DraggableButtons.Index()) button.Object.Active = i < Skills.Length;
        foreach (var (skill, button) in Skills.Zip(DraggableButtons))
        {
            button.Initialize(skill.SkillFrameReference, skill.Cooldown, skill.IsDraggable, cancellation);
            if (button.SkillImage is { } image) skill.SkillSpriteReference.SetLoadedSprite(image, cancellation);
            AbilityMarker.On<AbilityMarker>(character, skill.AbilityId).Require<AbilityInputHandler>().Initialize(button);
        }
    }

    public void OnBusEvent(LevelEvent e)
    {
        if (e is { Kind: LevelEventKind.SpawnComplete, Character: { } robot }) InitializeSpecialAbilities(robot, LifeToken);
    }

    protected override void OnActivated() => this.ListenToBus();
}
