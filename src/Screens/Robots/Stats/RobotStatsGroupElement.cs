namespace Screens;

/// <summary>A stat, and beneath it its sources.</summary>
public sealed class RobotStatsGroupElement : Component
{
    public RobotStatElement Header = null!;
    public SceneObject SpawnRoot = null!;

    /// <summary>Carries a <see cref="RobotStatElement"/>.</summary>
    public Template RowTemplate = null!;

    public void Show(StatViewData stat, IEnumerable<StatViewData> sources)
    {
        Header.Show(stat);
        foreach (var source in sources) Objects.Create<RobotStatElement>(RowTemplate, SpawnRoot).Show(source);
    }
}

/// <summary>The icon, name and value of a stat or of one of its sources.</summary>
public sealed class RobotStatElement : Component
{
    public Image Icon = null!;
    public Label NameText = null!, ValueText = null!;

    public void Show(StatViewData data)
    {
        NameText.Text = Texts.Translate(data.NameKey);
        ValueText.Text = data.ViewFormat.GetFormatedValue(data.Value);
        data.IconReference.SetLoadedSprite(Icon, Object.LifeToken);
    }
}
