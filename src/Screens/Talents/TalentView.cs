namespace Screens;

/// <summary>The tile of one talent: its icon, its level and what it gives; or a lock until its first level, and what it hides.</summary>
public class TalentView : Script
{
    const float Punch = -0.2f, PunchSeconds = 1.5f, PunchElasticity = 0.3f, BlinkSeconds = 0.3f;
    const int PunchVibrations = 6, Blinks = 3;

    public SceneObject LevelRoot = null!, LockImage = null!, UpgradeFocusImage = null!;
    public Label LevelText = null!, StatsNameText = null!;
    public Image Icon = null!, Background = null!;

    /// <summary>These two lie under the lock, and go with it.</summary>
    public Image LockedIcon = null!;
    public Label LockedName = null!;

    public Sprite LockBackground = null!;

    /// <summary>One for each <see cref="TalentType"/>, in its order.</summary>
    public Sprite[] UnlockBackgrounds = [];

    Tween? punch, blink;

    public TalentType Type { get; private set; }

    static TalentsManager Talents => ServiceLocator.GetManager<TalentsManager>();

    public virtual void UpdateView(TalentType type, int level, CancellationToken token)
    {
        Type = type;
        var talent = Talents.GetTalentData(type);
        talent.TalentSpriteReference.SetLoadedSprite(Icon, token);
        talent.TalentSpriteReference.SetLoadedSprite(LockedIcon, token);
        LockedName.Text = Texts.Translate(talent.TalentTitleKey);
        ShowLevel(level);
    }

    public void SetLockState(bool locked)
    {
        StatsNameText.Object.Active = Icon.Object.Active = LevelRoot.Active = !locked;
        LockImage.Active = locked;
        Background.Sprite = locked ? LockBackground : UnlockBackgrounds[(int)Type];
    }

    public void PlayIncreaseLevelAnimation(int newLevel)
    {
        ShowLevel(newLevel);
        punch?.Complete();
        punch = Transform.PunchScale(Punch, PunchSeconds, PunchVibrations, PunchElasticity);

        blink?.Kill();
        var sequence = Tweens.Sequence().BindTo(this);
        for (int i = 0; i < Blinks; i++)
        {
            sequence.Call(() => UpgradeFocusImage.Active = true).Wait(BlinkSeconds);
            sequence.Call(() => UpgradeFocusImage.Active = false).Wait(BlinkSeconds);
        }
        blink = sequence;
    }

    protected void ShowValueAt(int level) => StatsNameText.Text =
        $"{Texts.Translate(Talents.GetTalentData(Type).TalentTitleKey)}\n{Talents.GetFormattedTalentValue(Type, level)}";

    void ShowLevel(int level)
    {
        LevelText.Text = $"{level}";
        ShowValueAt(level);
    }
}

/// <summary>A talent on offer: it tells what one more level adds, whichever level that is.</summary>
public sealed class RouletteTalentView : TalentView
{
    public override void UpdateView(TalentType type, int level, CancellationToken token)
    {
        base.UpdateView(type, level, token);
        ShowValueAt(1);
    }

    /// <summary>Shows the talent at the level that taking it would give.</summary>
    public void Offer(TalentType type, CancellationToken token)
    {
        UpdateView(type, ServiceLocator.GetManager<TalentsManager>().GetTalentLevel(type) + 1, token);
        SetLockState(false);
    }
}
