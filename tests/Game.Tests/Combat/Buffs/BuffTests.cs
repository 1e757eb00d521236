/*
 * Checks what buffs do to a robot's speed, health, size and weapon, and that ending a buff takes
 * back its own share and nothing else. Buffs go in through the robot's CharacterBuffStats, which
 * returns appliers for cancelling, or straight through ApplyBuff and CancelBuff on the buff
 * itself. Timed buffs need the clock, so those tests call Play or Step before they read a value.
 * The robot is spawned for each test and already holds the ten-round gun from Gun.
 */
using ActionKit;

namespace Game.Tests;

public class BuffTests : EffectsTest
{
    readonly Character robot = Gunner();

    /// <summary>
    /// The component is added on first use, so the robot carries no buff stats until a test asks
    /// for them.
    /// </summary>
    CharacterBuffStats Buffs => robot.GetOrAdd<CharacterBuffStats>();
    MovementAbility Legs => robot.Require<MovementAbility>();

    /// <summary>
    /// Without seconds the buff is permanent and its Duration of 0 has no meaning; with seconds it
    /// is timed.
    /// </summary>
    static CharacterMovementBuff Haste(float share, float? seconds = null) =>
        new() { MovementMultiplier = share, IsPermanent = seconds is null, Duration = seconds ?? 0 };

    [Fact]
    public void Shares_add_up_and_what_a_card_adds_meanwhile_stays()
    {
        Legs.WalkSpeed = 4;
        // Three buffs go in and two appliers come back. The shares add up on the base speed: 4 ×
        // (1 + 0.2 + 0.3) = 6, where compounding would give 6.24.
        var appliers = Buffs.ApplyBulkBuffs([Haste(0.2f), new LeveledCharacterXPBuff(), Haste(0.3f)])!;
        Play(1);
        Assert.Equal((2, 6), (appliers.Count, Legs.MoveSpeed));
        Buffs.CancelBuff(appliers[0]);
        Assert.Equal(5.2f, Legs.MoveSpeed, 4);

        // The speed is now 5.2 + 1 = 6.2, and the remaining buff takes back the 1.2 it gave, which
        // leaves 5. The list still holds the applier cancelled above, so cancelling it again must
        // change nothing.
        Legs.WalkSpeed += 1;
        Buffs.CancelBuffs(appliers);
        Assert.Equal(5, Legs.WalkSpeed, 4);
    }

    [Fact]
    public void Timed_buffs_end_in_their_own_order_and_wait_while_disabled()
    {
        Legs.WalkSpeed = 10;
        Buffs.ApplyBuff(Haste(0.1f, seconds: 3));
        Play(0.5f);
        // This buff adds 5 from 0.5 s to 1.5 s. At 1.6 s it is over, while the older one runs
        // until 3 s, so 10 + 1 = 11 remains.
        Buffs.ApplyBuff(Haste(0.5f, seconds: 1));
        Play(1.1f);
        Assert.Equal(11, Legs.WalkSpeed);

        Buffs.Enabled = false;
        // The clock passes 3 s, to 3.6 s, while nothing is taken back. One frame after enabling is
        // enough to end the buff, so the disabled time counts towards its duration.
        Play(2);
        Assert.Equal(11, Legs.WalkSpeed);
        Buffs.Enabled = true;
        Step();
        Assert.Equal(10, Legs.WalkSpeed);
    }

    [Fact]
    public void A_direct_buff_takes_back_only_what_it_added()
    {
        var gun = (ProjectileWeapon)Held(robot);
        var buff = new ProjectileSpeedBuff { ProjectileSpeedBonus = 0.5f };
        buff.ApplyBuff(robot);
        Assert.Equal(1.5f, gun.SpeedMultiplier);

        gun.SpeedMultiplier += 1;
        buff.CancelBuff();
        // The first cancel leaves 2.5 - 0.5 = 2; a second one must not subtract again.
        buff.CancelBuff();
        Assert.Equal(2, gun.SpeedMultiplier);
    }

    [Fact]
    public void Buffs_from_a_table_change_health_size_and_gun()
    {
        var scaler = robot.Object.Add(new CharacterModelScaler { ModelScalers = [new TransformScaleModelScaler(robot.Model!.Transform)] });
        // Half of the maximum, so that the checks show current health moving in proportion: 50 of
        // 100 becomes 75 of 150 and returns to 50.
        robot.Health!.Current = 50;
        var buffs = ConfigJson.Read<List<IBuff>>("""
            [ { "kind": "CharacterMaxHPBuff", "Amount": 0.5, "Duration": 1 },
              { "kind": "MagazineSizeBuff", "MagazineSizeBonus": 0.25, "Duration": 1 },
              { "kind": "MagazineSizeBuff", "MagazineSizeBonus": 0.25, "Duration": 1 },
              { "kind": "ReloadSpeedBuff", "ReloadSpeedBonus": -0.25, "Duration": 1 },
              { "kind": "CharacterProjectileWeaponBuff", "FireRateMultiplier": 1, "Duration": 1 },
              { "kind": "CharacterScaleBuff", "ScaleBonus": 0.5, "Duration": 1 },
              { "kind": "CharacterScaleBuff", "ScaleBonus": 0.5, "IsPermanent": true } ]
            """, "buffs");
        Buffs.ApplyBulkBuffs(buffs.Select(buff => buff.Clone()));
        Step();
        // Each magazine bonus adds 2 whole rounds, not 2.5, hence 14; the loaded rounds stay at
        // 10. Reloading takes 2 × 0.75 = 1.5 s, and the two scale bonuses give 1 + 0.5 + 0.5 = 2.
        Assert.Equal([75, 150, 14, 10, 1.5f, 2, 2], Values());
        Play(1.1f);
        // The timed buffs are over, and only the permanent scale bonus is left.
        Assert.Equal([50, 100, 10, 10, 2, 1, 1.5f], Values());
        Assert.Equal(1.5f, scaler.Scale);

        float[] Values() => Held(robot) is var gun
            ? [robot.Health.Current, robot.Health.Maximum, gun.MagazineSize, gun.Loaded, gun.ReloadTime, gun.FireRateMultiplier,
                robot.Model.Transform.LocalScale.X]
            : [];
    }

    [Fact]
    public void A_new_weapon_gets_the_buffs_once()
    {
        var applier = Buffs.ApplyBuff(new MagazineSizeBuff { MagazineSizeBonus = 0.5f, IsPermanent = true })!;
        robot.Require<WeaponHandler>().ChangeWeapon(new Template(Gun));
        // The new gun comes from a fresh template with 10 rounds, so 15 means that the bonus
        // reached it one time; twice would give at least 20.
        Assert.Equal(15, Held(robot).MagazineSize);
        Buffs.CancelBuff(applier);
        Assert.Equal(10, Held(robot).MagazineSize);
    }

    [Fact]
    public void A_talent_lengthens_buffs()
    {
        var talent = TalentType.PickableBonusEffectiveness;
        AddManager(new TalentsManager { Config = { Talents = { [talent] = new() { LevelsCount = 1, AdditionalValuePerLevel = 0.5f } } } });
        Controller<TalentsModelController>().GetTalentData(talent).Level = 1;
        // Haste sets 4 s, and the talent adds 0.5 × level 1, so the duration read through IBuff is
        // 4 × 1.5 = 6.
        Assert.Equal(6, ((IBuff)Haste(1, seconds: 4)).Duration);
    }

    [Fact]
    public void A_direct_buff_takes_back_what_it_gave()
    {
        Held(robot).Damage = 10;
        var buff = new WeaponDamageBuff { DamageBuff = 0.5f };
        buff.ApplyBuff(robot);
        Assert.Equal(15, Held(robot).Damage);
        // The buff gave 5, so 16 - 5 = 11. Dividing by 1.5 would give about 10.7 instead.
        Held(robot).Damage += 1;
        buff.CancelBuff();
        buff.CancelBuff();
        Assert.Equal(11, Held(robot).Damage);
    }
}
