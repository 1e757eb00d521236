/*
 * Builds the button that sells a robot's next level and keeps it in step with a RobotStanding.
 * Build fills the private fields through its out arguments, so Show needs a button made there.
 * Show sets visibility, texts and price, then starts the looping bounce or ends it.
 */
namespace Screens;

/// <summary>Offers the next level for its price, and bounces while the player can pay.</summary>
public sealed class RobotUpgradeButton : Script
{
    /// <summary>How far it swells.</summary>
    const float BounceScale = 1.1f;

    /// <summary>There, and again back.</summary>
    const float BounceSeconds = 0.2f;

    /// <summary>Between two bounces.</summary>
    const float RestSeconds = 1.2f;

    internal Label Price = null!;
    Label caption = null!;
    SceneObject indicator = null!;
    PriceLook look = null!;
    Sequence? bounce;

    public static SceneObject Build()
    {
        var button = new RobotUpgradeButton();
        return Ui.Button(Theme.Yellow, Theme.Radius,
                Ui.Column(gap: 0,
                    Ui.Label(size: Theme.LabelText).As(out button.caption),
                    Ui.Amount("icons/coin", size: Theme.ButtonText).Having(out button.Price)),
                Ui.Badge().As(out button.indicator))
            .Named("LevelUp").Priced(out button.look).With(button).Calls<RobotScreen>(robot => robot.OnUpgradeButtonPressed());
    }

    public void Show(RobotStanding standing)
    {
        bool canPay = standing.CanPayLevel;
        // Set before StartBounce is reached, since that returns at once on an inactive object.
        Object.Active = standing.OffersLevel;
        // Names the level on offer, not the present one: at level 4 it shows 5.
        caption.Text = $"{Texts.Translate("level_text")} {standing.Level + 1} {Texts.Translate("level_upgrade")}";
        Price.SetConvertedValue(standing.LevelPrice);
        look.Price = Game.Price.Coins(standing.LevelPrice);
        indicator.Active = canPay;
        if (canPay) StartBounce();
        else Rest();
    }

    /// <summary>Until the next <see cref="Show"/> that finds the level out of reach.</summary>
    public void StartBounce()
    {
        if (!Object.Active) return;
        // One round lasts 0.2 + 0.2 + 1.2 = 1.6 seconds. A sequence that exists is kept, so
        // repeated calls neither restart nor stack it.
        bounce ??= Tweens.Sequence().BindTo(this).Looped()
            .Append(Transform.TweenScale(BounceScale, BounceSeconds))
            .Append(Transform.TweenScale(1, BounceSeconds))
            .Wait(RestSeconds);
    }

    void Rest()
    {
        // A kill may land in mid-swell, so the scale is reset; the null lets StartBounce build a
        // new sequence.
        bounce?.Kill();
        (bounce, Transform.LocalScale) = (null, Vector3.One);
    }
}
