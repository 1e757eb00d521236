namespace Screens;

/// <summary>The picture of a group of enemies, and a number that counts up to its kills.</summary>
public sealed class KillCountView : Component
{
    const float CountDelay = 0.3f, CountSeconds = 0.9f;

    internal Label KillCountText = null!;
    internal Image Icon = null!;
    Tween? counting;

    public static SceneObject Build()
    {
        var view = new KillCountView();
        return Ui.Image(Plates.Well()).Named("Kills").Sized(200, 220).Holding(
                Ui.Icon(size: 136).Pinned(Alignment.Centre, y: 30).As(out view.Icon),
                Ui.Label(size: Theme.ButtonText).Across(Alignment.Bottom, 64, y: 8, margin: 12).As(out view.KillCountText))
            .With(view);
    }

    public void SetKillCount(Sprite icon, int killCount)
    {
        Icon.Sprite = icon;
        KillCountText.SetNumber(0);
        counting?.Kill();
        counting = Tweens.Number(0, killCount, CountSeconds, count => KillCountText.SetNumber(Maths.RoundToInt(count)))
            .Delayed(CountDelay).Eased(Ease.OutCubic).BindTo(this);
    }
}
