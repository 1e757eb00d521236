using ActionKit;

namespace Game;

/// <summary>Gives each shot of a burst a fan of its own.</summary>
public sealed class ChangeWaveShotData : Script
{
    /// <summary>Unset, the one on its object.</summary>
    public ProjectileWeapon? Weapon;

    /// <summary>An entry is set after its shot and shapes the next: the last one opens the following burst.</summary>
    public List<WaveShotData> Waves = [];

    ProjectileWeapon Shaped => Weapon ??= Require<ProjectileWeapon>();

    protected override void OnActivated() => Listen(Shaped.Shot, OnShot);

    void OnShot(int remainingInBurst)
    {
        if (Waves.Count == 0) throw new ContentException($"{this}, Waves: expected at least one.");
        (Shaped.Spread, Shaped.ProjectilesPerShot) = Waves.AtBounds(Waves.Count - 1 - remainingInBurst);
    }
}

public readonly record struct WaveShotData(Vector3 Spread, int ProjectilePerShot);
