namespace Screens;

/// <summary>Cries for help on the HUD while the cargo is hurt out of the player's sight.</summary>
sealed class CargoAlarm(CargoHolder holder, Transform icon, Sprite well, Sprite hurt) : Script
{
    /// <summary>For which one hit alarms.</summary>
    const float HitSeconds = 1.2f;

    /// <summary>Seconds between two cries.</summary>
    const float CryPause = 4;

    /// <summary>The share by which the icon grows with each beat.</summary>
    const float Swell = 0.35f;

    ProgressBar bar = null!;
    float lastHealth, alarmedUntil, nextCry;

    protected override void OnCreated() => bar = Require<ProgressBar>();

    protected override void OnLateFrame(float dt)
    {
        if (holder.Cargo.Live() is not { Health: { } health } cargo) return;
        if (health.Current < lastHealth) alarmedUntil = Clock.Now + HitSeconds;
        lastHealth = health.Current;

        bool isAlarmed = Clock.Now < alarmedUntil && !health.IsDead && !IsInSight(cargo);
        bar.Fill!.Sprite = isAlarmed ? hurt : well;
        icon.LocalScale = new(isAlarmed ? 1 + Swell * RobotCondition.Heartbeat : 1);
        if (!isAlarmed || Clock.Now < nextCry) return;
        nextCry = Clock.Now + CryPause;
        Audio.Play("sounds/cargo-alarm");
    }

    static bool IsInSight(CargoObject cargo) =>
        Camera.Main?.WorldToViewport(cargo.Transform.Position) is not { } place || place is { X: >= 0 and <= 1, Y: >= 0 and <= 1 };
}
