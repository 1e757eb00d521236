/*
 * Checks how weapon records are read from JSON and what they do to a gun. One sample card serves
 * all tests: it is parsed as it stands, parsed with one deliberate error, or applied to a gun that
 * is then fired. Levels[0] holds the trail and the last blast, Levels[1] the other projectile
 * modules, and the last three the melee shapes. Applying a level twice stands for a repeated
 * upgrade and must not double what the first pass attached.
 */
using ActionKit;

namespace Game.Tests;

public class WeaponRecordTests : ArmedRange
{
    const string File = "cards/sample.json";

    /// <summary>
    /// The order of levels and modules matters, since the tests pick levels by index and expect
    /// error paths such as Levels[1].AdditionalModules[10]. New modules are best added at the end
    /// of a list.
    /// </summary>
    const string Card = """
        { "Levels": [
          { "kind": "ProjectileWeaponData", "Damage": 10, "StatusEffects": [{ "EffectType": "Fire", "Damage": 1, "Duration": 2 }],
            "AdditionalModules": [
              { "kind": "SpawnDamageableWhileProjectileAliveModule", "SpawnInvokerTemplate": "invokers/trail", "SpawnInterval": 0.5,
                "SpawnData": { "Damage": 1, "Spawner": { "kind": "RandomSpawnerBehaviour", "SpawnCount": 1 },
                  "DamageSpotBehaviour": { "kind": "AreaDamageBehaviour", "TargetLayerMask": [13], "Radius": 1, "Duration": 9 } } },
              { "kind": "SpawnDamageableSpotModule", "SpawnInvokerTemplate": "invokers/spots", "Offset": [0, -1, 0],
                "SpawnData": { "Damage": 2, "Spawner": { "kind": "RandomSpawnerBehaviour", "SpawnCount": 1 },
                  "DamageSpotBehaviour": { "kind": "AreaDamageBehaviour", "TargetLayerMask": [13], "Radius": 1, "Duration": 9 } } }
            ] },
          { "kind": "ProjectileWeaponData", "Damage": 10, "AdditionalModules": [
              { "kind": "AutoAimModule", "ScanRadius": 7 },
              { "kind": "AbilityQuickPerformInputHandlerModule",
                "PerformerModules": [{ "kind": "ShotFromSkyStrategyDataModule", "ZonesCount": 3 }] },
              { "kind": "FlickeringProjectileModule" },
              { "kind": "LifeTimeModifiersModule", "Enabled": true },
              { "kind": "ProjectileParametersModule", "Speed": 50, "Lifetime": 1 },
              { "kind": "ProjectilePathFollowModule", "Follower": { "kind": "SidestepFollower", "Steps": 3 } },
              { "kind": "UseParallelSpawnSpreadModule", "SpawnOffset": [0.5, 0, 0] },
              { "kind": "ProjectileMultipleModelStatsModule", "StateIndex": 1 },
              { "kind": "ReverseDirectionProjectileModule", "DistanceToReverse": 5 },
              { "kind": "ScreenBounceProjectileModule" },
              { "kind": "SpawnShardsOnProjectileDeath", "RoundSpawnInvoker": "invokers/shards", "Count": 6 },
              { "kind": "OneMoreWeaponModule", "UseWeaponInvokerTemplate": "invokers/second-gun",
                "WeaponData": { "kind": "ProjectileWeaponData", "Damage": 3, "AdditionalModules": [
                  { "kind": "SpawnShardsOnProjectileDeath", "RoundSpawnInvoker": "invokers/shards", "Count": 2 }] } }
            ] },
          { "kind": "MeleeWeaponData", "MeleeDataApplier": { "kind": "ExistedDataApplier" } },
          { "kind": "MeleeWeaponData", "MeleeDataApplier": { "kind": "SphereShapeDataApplier", "Radius": 2 } },
          { "kind": "MeleeWeaponData", "MeleeDataApplier": { "kind": "BoxShapeDataApplier", "BoxSize": [1, 2, 3] } }
        ] }
        """;

    /// <summary>
    /// Parses the card at each read, so changes to a level stay within the test that makes them.
    /// </summary>
    static List<GeneralWeaponData> Levels => ConfigJson.Read<SampleCard>(Card, File).Levels;

    [Fact]
    public void The_sample_uses_every_kind()
    {
        Type[] families = [typeof(IProjectileWeaponAdditionalModule), typeof(IMeleeShapeDataApplier), typeof(IAbilityPerformerModule)];
        // Finds the kinds by reflection, so a new concrete module, melee shape or performer module
        // fails this test until the card has an example of it. The quotes in the search keep a
        // name from matching inside a longer one.
        var kinds = typeof(GeneralWeaponData).Assembly.GetTypes().Where(type => !type.IsAbstract && families.Any(type.IsAssignableTo));
        Assert.All(kinds, kind => Assert.Contains($"\"{kind.Name}\"", Card));
    }

    [Theory]
    [InlineData("\"ScanRadius\": 7", "\"ScanRange\": 7", "Levels[1].AdditionalModules[0].ScanRange")]
    [InlineData(", \"Count\": 6", "", "Levels[1].AdditionalModules[10]: expected the field \"Count\"")]
    [InlineData("BoxShapeDataApplier", "Cube", "Levels[4].MeleeDataApplier.kind")]
    [InlineData("\"Fire\"", "\"Water\"", "Levels[0].StatusEffects[0].EffectType")]
    public void A_wrong_or_missing_field_is_reported_with_its_file_and_path(string right, string wrong, string place)
    {
        var error = Assert.Throws<ContentException>(() => ConfigJson.Read<SampleCard>(Card.Replace(right, wrong), File));
        Assert.StartsWith(File, error.Message);
        Assert.Contains(place, error.Message);
    }

    [Fact]
    public void Modules_reach_their_parts_and_a_second_weapon_keeps_invokers_of_its_own()
    {
        // Starts disabled, so that finding it enabled on the bullet proves that the module reached
        // it.
        var gun = PathGun(() => Bullet().With(new LifeTimeModifiersApplier { Enabled = false }));
        gun.Object.With(new WeaponAutoAim()).With(new ProjectileParametersInitializer());

        // The same level goes on twice. The rings of 6 and 2 must then each exist once, and the
        // second weapon's ring must not have been merged with the first gun's, though both use the
        // same template address.
        foreach (var level in Enumerable.Repeat(Levels[1], 2)) Configure(gun, level);
        Fire(gun);

        Assert.Equal((7, true), (gun.Require<WeaponAutoAim>().ScanRadius, gun.SideBySide));
        Assert.Equal([6, 2], gun.AllInChildren<RoundSpawnProjectileInvoker>().Select(ring => ring.Count));
        Assert.True(Named("Bullet")[0].Require<LifeTimeModifiersApplier>().Enabled);
        Play(0.2f);
        // Six shards and not eight: the first gun's bullet has burst, while the second weapon's
        // projectile is still there with its damage of 3.
        Assert.Equal((6, 3), (Named("Shard").Count, Named("Second")[0].Touch!.MaxDamage));
    }

    [Fact]
    public void A_trail_and_a_last_blast_each_keep_their_own_spots()
    {
        var (gun, level) = (Gun(), Levels[0].Clone());
        // The factor of 3 has to reach the data nested in the modules, which turns the spot
        // damages 1 and 2 into 3 and 6.
        level.ApplyBaseStats(new(3));
        Configure(gun, level);
        Configure(gun, level);
        Assert.Equal([3, 6], gun.AllInChildren<SpawnDamageableSpotInvoker>().Select(spots => spots.SpawnData!.Damage));

        Fire(gun);
        // 72 frames are 1.2 s, so the shot dies at Z = 12. By then the trail, with its interval of
        // 0.5 s, has left spots at 5 and 10.
        Step(72);
        Flying[0].Health!.Kill();
        Play(1);

        var spots = Objects.All<DamageSpot>().Select(spot => spot.Transform.Position);
        // The blast's offset of -1 puts its spot at height 0, which tells it from the trail's
        // spots at height 1.
        Assert.Equal([(1, 5), (1, 10), (0, 12)], spots.Select(spot => (spot.Y, MathF.Round(spot.Z))));
    }

    sealed class SampleCard
    {
        public List<GeneralWeaponData> Levels { get; set; } = [];
    }
}
