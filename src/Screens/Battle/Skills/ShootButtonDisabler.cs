/*
 * Dims a control and covers it while the battle is paused: SkillHud calls SetBlocker(true) on
 * Pause, and the UnPause heard here lifts it.
 */
namespace Screens;

/// <summary>Greys a control out and blocks it until the battle is next unpaused.</summary>
public sealed class ShootButtonDisabler : Script, IBusListener<LevelEvent>
{
    internal const float DisabledAlpha = 0.3f;

    internal UiGroup Group = null!;
    internal SceneObject TouchBlocker = null!;

    float initialAlpha;

    public void SetBlocker(bool enable) => (TouchBlocker.Active, Group.Alpha) = (enable, enable ? DisabledAlpha : initialAlpha);

    public void OnBusEvent(LevelEvent e)
    {
        if (e.Kind == LevelEventKind.UnPause) SetBlocker(false);
    }

    protected override void OnCreated()
    {
        // Read first, since SetBlocker(false) writes it back: a still unset 0 would hide the
        // group.
        initialAlpha = Group.Alpha;
        SetBlocker(false);
    }

    protected override void OnActivated() => this.ListenToBus();
}
