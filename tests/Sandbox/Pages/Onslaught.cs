namespace Sandbox;

/// <summary>Ever more chasers, then shooters too, against a gun that grows with each level.</summary>
public sealed class Onslaught : Script
{
    const float SpawnDistance = 14;
    const int MostEnemies = 150;
    /// <summary>The share of its health that a level gives back to the robot.</summary>
    const float LevelHeal = 0.1f;
    /// <summary>Enemies a second at the start, and the seconds in which that doubles.</summary>
    const float FirstRate = 1.7f, Doubling = 38;
    /// <summary>Seconds until the first of the kind, and how many of all come for one of it.</summary>
    const int ShootersFrom = 10, OneShooterIn = 9;
    /// <summary>A fight that is joined late begins with a level, and with this many enemies, for each such stretch of seconds.</summary>
    const int Stretch = 12, EnemiesPerStretch = 7;

    /// <summary>How long the fight has lasted.</summary>
    public float Seconds;

    float owed;
    int spawned, level;

    Arena Arena => field ??= Require<Arena>();

    protected override void OnStarted()
    {
        Require<GemHarvest>().LevelledUp.Add(Celebrate);
        int stretches = (int)Seconds / Stretch;
        while (level < stretches) Strengthen();
        owed = EnemiesPerStretch * (stretches + 0.5f);
    }

    protected override void OnFrame(float dt)
    {
        if (Arena.Robot.IsDead) return;
        Seconds += dt;
        for (owed += MathF.Min(FirstRate * MathF.Pow(2, Seconds / Doubling), MostEnemies) * dt; owed >= 1; owed--)
            if (Arena.Enemies.Count < MostEnemies) Arena.Spawn(NextKind(), Arena.Around(SpawnDistance));
    }

    Template NextKind()
    {
        spawned++;
        return Seconds > ShootersFrom && spawned % OneShooterIn == 0 ? Foes.Shooter : Foes.Chaser;
    }

    void Celebrate()
    {
        Strengthen();
        Arena.Robot.Health!.Heal(Arena.Robot.Health.Maximum * LevelHeal);
        Audio.Play("sounds/level-up");
        SharedEffects.Of(BattleEffects.Shockwave).Emit(Arena.Robot.Transform.Position + Vector3.Up / 2, Theme.Sky, scale: 0.6f);
    }

    void Strengthen()
    {
        const float Fan = 9, Quicker = 0.15f;
        var gun = Arena.Gun;
        level++;
        gun.FireRateMultiplier = 1 + Quicker * ((level + 1) / 2);
        gun.ProjectilesPerShot = 1 + 2 * Math.Min(level / 4, 2);
        gun.Spread = new(0, Fan * (gun.ProjectilesPerShot - 1), 0);
        (gun.Piercing, gun.PierceCount) = (level >= 2, 1 + level / 7);
        gun.SetMagazine(gun.MagazineSize + 5, refill: true);
    }
}
