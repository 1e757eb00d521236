namespace Screens;

/// <summary>Shows how much a base's shield still bears, and calls out once when that is little.</summary>
public sealed class ShieldStatus : Script
{
    /// <summary>The share below which it is little, and the one above which it may be called out again.</summary>
    const float Little = 0.3f, Recovered = 0.5f;

    public SphereBase Base = null!;
    public ProgressBar Bar = null!;
    public Label Number = null!;
    public AlertView Alert = null!;
    public AssetRef<AudioClip> AlarmSound;

    bool isFailing;

    protected override void OnFrame(float dt)
    {
        if (Base.Shield?.Health is not { } health) return;
        Bar.Set(health.Current, 0, health.Maximum);
        Number.SetNumber(AssignableHealthBar.NumberFor(health));

        float share = health.Current / health.Maximum;
        if (!isFailing && share < Little && !health.IsDead) Alert.Show(Texts.Translate("hud.base.failing"), sound: AlarmSound);
        isFailing = share < (isFailing ? Recovered : Little);
    }
}
