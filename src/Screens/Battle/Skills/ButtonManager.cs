namespace Screens;

/// <summary>Pairs the robot's skills with the buttons when it has spawned. Buttons that get none are hidden.</summary>
public sealed class ButtonManager : Script, IBusListener<LevelEvent>, IBattleParticipant
{
    public List<DraggableButton> DraggableButtons = [];
    public List<AutoUseDraggableButton> AutoUseButtons = [];

    /// <summary>Which of the two lists serves.</summary>
    [Dormant] public bool UseAutoButton;

    RobotSkillStruct[] skills = [];

    public void JoinBattle(BattleStart start) => Initialize(start.Run);

    public void Initialize(LevelSaveData levelSaveData) =>
        skills = ServiceLocator.GetManager<VehicleManager>().GetSkills(levelSaveData.Robot);

    public void InitializeSpecialAbilities(Character character, CancellationToken cancellation)
    {
        IReadOnlyList<BaseDraggableButton> buttons = UseAutoButton ? AutoUseButtons : DraggableButtons;
        foreach (var (i, button) in buttons.Index()) button.Object.Active = i < skills.Length;
        foreach (var (skill, button) in skills.Zip(buttons))
        {
            (button as AutoUseDraggableButton)?.Initialize(character, skill.Cooldown, skill.SkillSpriteReference, cancellation);
            (button as DraggableButton)?.Initialize(skill.SkillFrameReference, skill.Cooldown, skill.IsDraggaable, cancellation);
            if (button is DraggableButton { SkillImage: { } image }) skill.SkillSpriteReference.SetLoadedSprite(image, cancellation);
            AbilityMarker.On<AbilityMarker>(character, skill.AbilityId).Require<AbilityInputHandler>().Initialize(button);
        }
    }

    public void OnBusEvent(LevelEvent e)
    {
        if (e is { Kind: LevelEventKind.SpawnComplete, Character: { } robot }) InitializeSpecialAbilities(robot, LifeToken);
    }

    protected override void OnActivated() => LevelBus.Add(this);
    protected override void OnDeactivated() => LevelBus.Remove(this);
}
