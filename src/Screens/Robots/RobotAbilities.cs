namespace Screens;

/// <summary>A robot's stars, and what each of them adds. The first star is its own skill, and always lit.</summary>
public sealed class RobotAbilities : Script
{
    /// <summary>How far a new star swells, and the seconds there and again back.</summary>
    const float StarSwell = 1.5f, SwellSeconds = 0.2f;

    public Image[] StarImages = [], StarsAboveRobot = [];

    /// <summary>One each for every star but the first.</summary>
    public Label[] Descriptions = [];

    /// <inheritdoc cref="Descriptions"/>
    public FeedbackPlayer[] StarFeedbacks = [];

    public Sprite? ActiveSprite, NoActiveSprite;
    public Colour ActiveColour = Colour.White, NoActiveColour = Colour.White;

    static VehicleManager Vehicles => ServiceLocator.GetManager<VehicleManager>();

    public int GetUnlockedAbilitiesCount(RobotNameType robot) =>
        Math.Clamp(Vehicles.GetUnlockedAbilityStars(robot) + 1, 1, StarImages.Length);

    public void Refresh(RobotNameType robot)
    {
        var abilities = Vehicles.GetRobotAbilities(robot);
        int lit = GetUnlockedAbilitiesCount(robot);
        for (int i = 0; i < StarImages.Length; i++)
            StarImages[i].Sprite = StarsAboveRobot[i].Sprite = i < lit ? ActiveSprite : NoActiveSprite;
        foreach (var (i, description) in Descriptions.Index())
        {
            description.Text = abilities.ElementAtOrDefault(i + 1)?.DescriptionKey is [_, ..] term ? Texts.Translate(term) : "";
            description.Colour = i + 1 < lit ? ActiveColour : NoActiveColour;
        }
    }

    /// <summary>Lights the newest star.</summary>
    public Sequence GetAbilitiesUpgradeSequence(RobotNameType robot)
    {
        int newest = GetUnlockedAbilitiesCount(robot) - 1;
        var star = StarsAboveRobot[newest].Transform;
        return Tweens.Sequence()
            .Call(() => StarFeedbacks.ElementAtOrDefault(newest - 1)?.Play())
            .Append(star.TweenScale(StarSwell, SwellSeconds).Eased(Ease.OutBack))
            .Call(() => Refresh(robot))
            .Append(star.TweenScale(1, SwellSeconds));
    }
}
