namespace Game;

/// <summary>The tile of a robot's own skill. A tap tells what the skill does.</summary>
public sealed class SkillView : Script
{
    /// <summary>Seconds that the explanation stays.</summary>
    const float MessageSeconds = 3;

    public Label Title = null!;
    public Image Frame = null!, Icon = null!;

    string descriptionKey = "";

    public void Show(RobotSkillStruct skill)
    {
        (Title.Text, descriptionKey) = (Texts.Translate(skill.SkillName), skill.SkillDescription);
        skill.SkillFrameReference.SetLoadedSprite(Frame, LifeToken);
        skill.SkillSpriteReference.SetLoadedSprite(Icon, LifeToken);
    }

    public void OnSkillMessagePressed() => GUIManager.ShowInfoMessage(Texts.Translate(descriptionKey), MessageSeconds);
}
