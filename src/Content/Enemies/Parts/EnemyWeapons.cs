using ActionKit;
using static Content.Answers;

namespace Content;

/// <summary>What enemies shoot with. Each winds up long enough to be seen.</summary>
public static class EnemyWeapons
{
    /// <summary>Throws the flame that its holder carries in the part "Flame".</summary>
    public static Template FireStaff { get; } = new(() =>
    {
        var staff = Objects.New("FireStaff").With(new SimplePool { Builder = Shots.Fireball, Size = 8, ShareWaiting = true });
        return staff.With(new ProjectileWeapon
        {
            Damage = 8, TimeBetweenUses = 2, Automatic = false, DelayBeforeUse = FireMageModel.WindUp, StartTrigger = "Attack",
            Muzzles = [new("Flame")], FlightHeight = 1, StartFeedback = staff.Playing(Sound("flame-up")),
            ShotFeedback = staff.Playing(Sound("enemy-shot"), Burst(BattleEffects.MuzzleFlash, Shots.Flame)),
        });
    });
}
