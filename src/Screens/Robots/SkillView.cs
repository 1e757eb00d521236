namespace Screens;

/// <summary>The tile of a robot's own skill. There is nothing to press, so it lies in a well, as the robot's numbers do.</summary>
public sealed class SkillView : Component
{
    /// <summary>Stands among the lines of the robot's abilities.</summary>
    internal Label Description = null!;

    Label title = null!;
    Image frame = null!, icon = null!;

    public static SceneObject Build()
    {
        const float PictureSize = 144, PictureY = 40;
        var view = new SkillView();
        var tile = Ui.Ringed(Theme.SmallRadius,
                Ui.Image(Plates.Well()).Stretched(),
                Ui.Icon(size: PictureSize).Pinned(Alignment.Centre, y: PictureY).As(out view.frame),
                Ui.Icon(size: PictureSize * 0.66f).Pinned(Alignment.Centre, y: PictureY).As(out view.icon),
                Ui.Label(size: Theme.SmallText + 2).Across(Alignment.Bottom, 84, y: Theme.Lift, margin: Theme.Lift).As(out view.title))
            .Named("Skill").Sized(232, 252).With(view);
        tile.Require<Button>().Interactable = tile.Require<ButtonLook>().GreysWhenOff = false;
        return tile;
    }

    /// <summary>Its name, and what it does.</summary>
    public static string Describe(RobotSkillStruct skill) =>
        Texts.Format("robot.ownSkill", Texts.Translate(skill.SkillName), Texts.Translate(skill.SkillDescription));

    public void Show(RobotSkillStruct skill)
    {
        title.Text = Texts.Translate(skill.SkillName);
        Description.Text = Describe(skill);
        skill.SkillFrameReference.SetLoadedSprite(frame, Object.LifeToken);
        skill.SkillSpriteReference.SetLoadedSprite(icon, Object.LifeToken);
    }
}
