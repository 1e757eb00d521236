using ActionKit;

namespace Game;

/// <summary>Two bands close in on the field while the boss's name slides through, in game time.</summary>
public sealed class BossCurtain : Script
{
    /// <summary>Hidden by hand, at the very end.</summary>
    public ExistingPopup ExistingPopup = null!;
    public Image UpCurtain = null!, BottomCurtain = null!;
    public Label BossCurtainText = null!;
    /// <summary>What the album says of the boss; it comes and goes with the name.</summary>
    public Label? HintText;
    /// <summary>Of the name's elastic easing.</summary>
    public float BossTextAmplitude = 50, BossTextPeriod = 1;
    /// <summary>Seconds of closing, holding and opening.</summary>
    public float ShowCurtainDuration = 0.5f, CurtainDuration = 1.3f, HideCurtainDuration = 0.5f;
    /// <summary>Switched off at the start, and on at the end.</summary>
    public SceneObject[] HideObjects = [], ShowObjects = [];
    public AssetRef<AudioClip> Sound;

    public event Action? OnShowCompleted;

    public void SetupCurtain(string bossName) => BossCurtainText.Text = bossName;

    public void ShowCurtain()
    {
        foreach (var hidden in HideObjects) hidden.Active = false;
        var name = BossCurtainText.UiRect;
        float outside = name.WaitOutside();
        if (Sound.IsValid) Audio.Play(Sound);
        LevelBus.Raise(new NamedEvent("BossShowStart"));

        Tweens.Sequence().BindTo(this)
            .Append(Tweens.Number(0, 1, ShowCurtainDuration, SetFill).Eased(Ease.OutCubic))
            .Join(name.TweenAnchoredX(0, ShowCurtainDuration).Eased(Ease.OutElastic, BossTextAmplitude, BossTextPeriod))
            .Wait(CurtainDuration)
            .Append(Tweens.Number(1, 0, HideCurtainDuration, SetFill).Eased(Ease.InCubic))
            .Join(name.TweenAnchoredX(outside, HideCurtainDuration).Eased(Ease.InElastic, BossTextAmplitude, BossTextPeriod))
            .OnComplete(Finish);
    }

    protected override void OnCreated()
    {
        BossCurtainText.Object.Active = false;
        SetFill(0);
    }

    void SetFill(float fill) => UpCurtain.Fill = BottomCurtain.Fill = fill;

    void Finish()
    {
        ExistingPopup.Hide();
        BossCurtainText.Object.Active = false;
        LevelBus.Raise(new NamedEvent("BossShowEnd"));
        foreach (var shown in ShowObjects) shown.Active = true;
        OnShowCompleted?.Invoke();
    }
}
