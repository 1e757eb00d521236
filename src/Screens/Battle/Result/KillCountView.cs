namespace Screens;

/// <summary>The picture of a group of enemies, and a number that counts up to its kills.</summary>
public sealed class KillCountView : Component
{
    const float CountDelay = 0.3f, CountSeconds = 0.9f;

    public Label KillCountText = null!;
    public Image Icon = null!;

    Tween? counting;

    public void SetKillCount(Sprite icon, int killCount, float iconScale)
    {
        (Icon.Sprite, Icon.Transform.LocalScale) = (icon, new(iconScale));
        KillCountText.SetNumber(0);
        counting?.Kill();
        counting = Tweens.Number(0, killCount, CountSeconds, count => KillCountText.SetNumber(Maths.RoundToInt(count)))
            .Delayed(CountDelay).Eased(Ease.OutCubic).BindTo(this);
    }
}
