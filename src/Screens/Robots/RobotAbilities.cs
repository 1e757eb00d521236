namespace Screens;

/// <summary>A robot's stars, and what each of them adds. The first star is its own skill, and always lit.</summary>
public sealed class RobotAbilities : Script
{
    const int Stars = 5;

    /// <summary>How far a new star swells.</summary>
    const float StarSwell = 1.5f;

    /// <summary>There, and again back.</summary>
    const float SwellSeconds = 0.2f;

    const float StarAboveSize = 58, StarSize = 38, DiscSize = 44;

    /// <summary>The skill is named and described, which takes two lines.</summary>
    const float SkillRoom = 1.75f;

    internal Image[] StarsAboveRobot = [];

    /// <summary>One each for every star but the first: green while it is lit, and white for the one that comes next.</summary>
    internal Label[] Descriptions = [];

    internal readonly Sprite ActiveSprite = Assets.Load<Sprite>("icons/star");

    readonly Sprite noActiveSprite = Assets.Load<Sprite>("icons/star-empty");
    Image[] starImages = [];

    /// <inheritdoc cref="Descriptions"/>
    FeedbackPlayer[] starFeedbacks = [];

    static VehicleManager Vehicles => ServiceLocator.GetManager<VehicleManager>();

    /// <param name="skill">Writes the first line.</param>
    /// <param name="cards">Stand under the last line.</param>
    public static SceneObject Build(SkillView skill, SceneObject cards)
    {
        var view = new RobotAbilities();
        var lines = Enumerable.Range(1, Stars - 1).Select(_ => Line(Ui.Paragraph())).ToList();
        view.Descriptions = [.. lines.Select(line => line.InChildren<Label>()!)];
        view.starFeedbacks = [.. lines.Select(line => line.Add(new FeedbackPlayer(
            new SoundFeedback("sounds/reward"), new PunchFeedback(line.Transform) { Amount = new(0.12f), Seconds = 0.5f })))];
        lines.Insert(0, Line(Ui.Paragraph().Tinted(Theme.Good).As(out skill.Description)).Flexible(SkillRoom));
        view.starImages = [.. lines.Select(line => line.Find("Star")!.Require<Image>())];
        return Ui.Column(gap: 2, [.. lines, cards]).With(new EvenLetters()).With(view);
    }

    /// <summary>The same stars once more, to stand over the robot.</summary>
    public SceneObject RowAboveRobot()
    {
        var stars = Ui.Stars(lit: 1, of: Stars, StarAboveSize);
        StarsAboveRobot = [.. stars.AllInChildren<Image>()];
        return stars.Padded(new Padding(18, 18, 2, 12)).Backed(Plates.Panel(Theme.Slate, Theme.SmallRadius));
    }

    public void Refresh(RobotNameType robot)
    {
        var abilities = Vehicles.GetRobotAbilities(robot);
        int lit = GetUnlockedAbilitiesCount(robot);
        for (int i = 0; i < starImages.Length; i++)
            starImages[i].Sprite = StarsAboveRobot[i].Sprite = i < lit ? ActiveSprite : noActiveSprite;
        foreach (var (i, description) in Descriptions.Index())
        {
            description.Text = abilities.ElementAtOrDefault(i + 1)?.DescriptionKey is [_, ..] term ? Texts.Translate(term) : "";
            description.Colour = i + 1 < lit ? Theme.Good : i + 1 == lit ? Colour.White : Theme.Steel.Top;
        }
    }

    /// <summary>Lights the newest star.</summary>
    public Sequence GetAbilitiesUpgradeSequence(RobotNameType robot)
    {
        int newest = GetUnlockedAbilitiesCount(robot) - 1;
        var star = StarsAboveRobot[newest].Transform;
        return Tweens.Sequence()
            .Call(() => starFeedbacks.ElementAtOrDefault(newest - 1)?.Play())
            .Append(star.TweenScale(StarSwell, SwellSeconds).Eased(Ease.OutBack))
            .Call(() => Refresh(robot))
            .Append(star.TweenScale(1, SwellSeconds));
    }

    static int GetUnlockedAbilitiesCount(RobotNameType robot) => Math.Clamp(new RobotStanding(robot).Stars + 1, 1, Stars);

    static SceneObject Line(SceneObject text) => Ui.Box("Ability").Filling().Flexible().Holding(
        Ui.Image(Plates.Rounded(DiscSize / 2)).Tinted(Theme.Slate.Top).Sized(DiscSize).Anchored(Alignment.Left, x: 4),
        Ui.Icon(size: StarSize).Named("Star").Anchored(Alignment.Left, x: 7),
        text.Aligned(Alignment.Left).Stretched(72, 0, 0, 0));
}
