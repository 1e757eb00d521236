namespace Screens;

/// <summary>Shows the robot's skill. The press that ends the lesson uses it.</summary>
public sealed class RobotSkillTutorialPopup : ControlLessonPopup
{
    /// <summary>Lies over the skill's own button, and works that.</summary>
    public TranslatingButton UseSkillButton = null!;

    TouchJoystick? joystick;

    protected override void OnCreated() => joystick = ControlsManager.FindStick(PlayerControlsType.UseSkill);

    protected override void OnActivated()
    {
        base.OnActivated();
        ReportStep();
        if (joystick is not null) UseSkillButton.SetTargetButton(new TouchJoystickWrapper(joystick));
        UseSkillButton.Clicked.Add(Finish);
    }

    protected override void OnDeactivated()
    {
        base.OnDeactivated();
        ReportStep();
        UseSkillButton.SetTargetButton(null);
        UseSkillButton.Clicked.RemoveAll();
    }

    protected override void OnFrame(float dt)
    {
        if (joystick.Live() is not { IsRunning: true }) Finish();
        base.OnFrame(dt);
    }

    protected override void OnLateFrame(float dt)
    {
        if (joystick.IsLive()) UseSkillButton.UiRect.LayOver(joystick.UiRect);
    }
}
