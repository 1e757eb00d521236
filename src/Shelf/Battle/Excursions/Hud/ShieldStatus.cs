using Content;
using ActionKit;

namespace Screens;

/// <summary>Shows how much a base's shield still bears, and calls out once when that is little.</summary>
public sealed class ShieldStatus : Script
{
    public const float Height = 56;

    /// <summary>The share below which it is called out.</summary>
    const float Little = 0.3f;

    /// <summary>The share above which it may be called out again.</summary>
    const float Recovered = 0.5f;

    AlertView banner = null!;
    SphereBase sphere = null!;
    ProgressBar bar = null!;
    Label number = null!;
    bool isFailing;

    public static SceneObject Build(SphereBase sphere, AlertView banner)
    {
        var status = new ShieldStatus { sphere = sphere, banner = banner };
        return Ui.Gauge(Theme.Cyan, Height, trails: true, covered: 36).Named("Shield").As(out status.bar)
            .ByShape(
                tall => tall.Wide(720).Pinned(Alignment.Top, y: -ExcursionHud.SecondLine),
                wide => wide.Wide(620).Pinned(Alignment.Top, y: -TopBar.OnlyLine + 20))
            .Holding(
                Ui.Label(size: Theme.BodyText).Stretched(Height, Height, 0, 4).As(out status.number),
                Ui.Icon("icons/base", 88).Pinned(Alignment.Left, x: 8))
            .With(status);
    }

    protected override void OnFrame(float dt)
    {
        if (sphere.Shield?.Health is not { } health) return;
        bar.Set(health.Current, 0, health.Maximum);
        number.SetNumber(AssignableHealthBar.NumberFor(health));

        float share = health.Current / health.Maximum;
        if (!isFailing && share < Little && !health.IsDead) banner.Show(Texts.Translate("hud.base.failing"), sound: "sounds/telegraph");
        isFailing = share < (isFailing ? Recovered : Little);
    }
}
