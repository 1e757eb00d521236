namespace Screens;

/// <summary>The tile of a robot's own skill.</summary>
public sealed class SkillView : Component
{
    /// <summary>Stands among the lines of the robot's abilities.</summary>
    internal Label Description = null!;

    Label title = null!;
    Image frame = null!, icon = null!;

    /// <param name="caption">Makes the name under the tile of its label.</param>
    public static SceneObject Build(float size, Func<SceneObject, SceneObject> caption)
    {
        var view = new SkillView();
        var tile = Ui.Button(Theme.Night, size / 2,
                Ui.Icon().Stretched().As(out view.frame),
                Ui.Icon(size: size * 0.66f).As(out view.icon),
                caption(Ui.Label(size: Theme.SmallText + 2).As(out view.title)))
            .Named("Skill").With(view);

        // It looks like the buttons beside it, but there is nothing to press.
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
