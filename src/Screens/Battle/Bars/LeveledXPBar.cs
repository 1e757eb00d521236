namespace Screens;

/// <summary>The robot's level in this battle, and its way to the next.</summary>
public sealed class LeveledXPBar : Script, IBusListener<LevelEvent>
{
    const float Jump = 0.45f, JumpSeconds = 0.45f;

    public ProgressBar ProgressBar = null!;
    public Label LevelText = null!;
    /// <summary>Jumps at a level-up.</summary>
    public Transform? Badge;

    LeveledCharacter? levels;

    /// <summary>Only the first counts.</summary>
    public void SetupCharacter(Character? character)
    {
        if (levels is not null || (levels = character?.Get<LeveledCharacter>()) is null) return;
        levels.OnLevelUp += OnLevelUp;
        levels.OnXpAdded += OnXPAdded;
        levels.OnRestored += Refresh;
        Refresh();
    }

    public void OnBusEvent(LevelEvent e)
    {
        if (e.Kind is not (LevelEventKind.SpawnComplete or LevelEventKind.PlayerInitialized)) return;
        SetupCharacter(LevelManager.Player);
        Refresh();
    }

    protected override void OnActivated()
    {
        LevelBus.Add(this);
        SetupCharacter(LevelManager.Player);
        Refresh();
    }

    protected override void OnDeactivated() => LevelBus.Remove(this);

    protected override void OnDestroyed()
    {
        levels?.OnLevelUp -= OnLevelUp;
        levels?.OnXpAdded -= OnXPAdded;
        levels?.OnRestored -= Refresh;
    }

    void OnXPAdded(int xp) => Refresh();

    void OnLevelUp(int level)
    {
        Refresh();
        if (Badge is null) return;
        Tweens.KillOf(Badge, complete: true);
        Badge.PunchScale(Jump, JumpSeconds).Unscaled();
    }

    void Refresh()
    {
        ProgressBar.Object.Active = levels is not null;
        if (levels is null) return;
        ProgressBar.Set(levels.ExperiencePoints, 0, levels.MaxExperiencePoints);
        LevelText.SetNumber(levels.CurrentLevel);
    }
}
