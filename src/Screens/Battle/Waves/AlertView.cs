namespace Screens;

/// <summary>A banner that crosses the screen in game time. Between two showings its object is off.</summary>
public sealed class AlertView : Script
{
    public const float MoveDuration = 0.3f, ShowDuration = 1;

    public Label AlertText = null!;
    /// <summary>What moves.</summary>
    public UiRect AlertRoot = null!;
    public UiGroup RootGroup = null!;
    public ExistingPopup ExistingPopup = null!;

    Sequence? showing;

    /// <summary>A banner that is still crossing is cut short, and never completes.</summary>
    public void Show(string text, Action? onComplete = null, AssetRef<AudioClip> sound = default)
    {
        KillSequence();
        Object.Active = true;
        float side = (UiRect.Canvas?.Size.X ?? Screen.Width) / 2;
        AlertText.Text = text;
        RootGroup.Alpha = 0;
        AlertRoot.AnchoredPosition = new(-side, 0);
        if (sound.IsValid) Audio.Play(sound);

        showing = Tweens.Sequence().BindTo(this)
            .Append(AlertRoot.TweenAnchoredX(0, MoveDuration).Eased(Ease.OutBack)).Join(RootGroup.TweenAlpha(1, MoveDuration))
            .Wait(ShowDuration)
            .Append(AlertRoot.TweenAnchoredX(side, MoveDuration).Eased(Ease.InBack)).Join(RootGroup.TweenAlpha(0, MoveDuration))
            .OnComplete(() =>
            {
                // First, because whoever is told may show the next banner at once.
                Object.Active = false;
                ExistingPopup.Hide();
                onComplete?.Invoke();
            });
    }

    public void KillSequence() => showing?.Kill();
}
