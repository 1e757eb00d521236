namespace Screens;

/// <summary>Offers the next level for its price, and bounces while the player can pay.</summary>
public sealed class RobotUpgradeButton : Script
{
    /// <summary>How far it swells, the seconds there and again back, and the seconds of rest.</summary>
    const float BounceScale = 1.1f, BounceSeconds = 0.2f, RestSeconds = 1.2f;

    public Label Caption = null!, Price = null!;
    public SceneObject Indicator = null!;
    public Colour EnoughColour = new(0.98f, 0.9f, 0.11f), LackColour = new(1, 0, 0);

    Sequence? bounce;

    public void Show(RobotStanding standing, bool affordable)
    {
        Object.Active = standing.OffersLevel;
        Caption.Text = $"{Texts.Translate("level_text")} {standing.Level + 1} {Texts.Translate("level_upgrade")}";
        Price.SetConvertedValue(standing.LevelPrice);
        Price.Colour = affordable ? EnoughColour : LackColour;
        Indicator.Active = affordable;
        if (affordable && standing.OffersLevel) StartBounce();
        else Rest();
    }

    /// <summary>Until the next <see cref="Show"/> that finds the level out of reach.</summary>
    public void StartBounce()
    {
        if (!Object.Active) return;
        bounce ??= Tweens.Sequence().BindTo(this).Looped()
            .Append(Transform.TweenScale(BounceScale, BounceSeconds))
            .Append(Transform.TweenScale(1, BounceSeconds))
            .Wait(RestSeconds);
    }

    void Rest()
    {
        bounce?.Kill();
        (bounce, Transform.LocalScale) = (null, Vector3.One);
    }
}
