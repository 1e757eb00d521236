/*
 * Pins down the saved text of a battle and what the restorers make of such text, without playing a
 * battle. Enemy builds a bare figure with health, a type and a restorer. Some tests collect such
 * figures into save data, others hand a restorer text written here, so a renamed or reordered key
 * fails at once.
 */
using ActionKit;
using Content;

namespace Game.Tests;

public class SaveFormatTests : EngineTest
{
    [Fact]
    public void A_battle_is_written_with_its_keys_in_order_and_its_enemies_as_texts()
    {
        Enemy(GameLayers.Enemy, health: 2.5f).Transform.Position = new(1, 0, -3);
        // Neither this one, which has no health left, nor the next, on the chest layer, may appear
        // in the text below: of three figures one is saved.
        Enemy(GameLayers.Enemy, health: 0);
        Enemy(GameLayers.Chest, health: 1);

        string text = CompactJson.Write(new ArcadeLevelSaveData
        {
            ElementNumber = 2, ElapsedTime = 7.5f, EnemiesSaveData = EnemySaveData.Collect(GameLayers.Enemies),
        });

        // Each enemy's own data is JSON inside a JSON string, hence the escaped quotes. The line
        // breaks only serve the reader and are taken out before comparing.
        Assert.Equal("""
            {"ElementNumber":2,"ElapsedTime":7.5,"LastElapsedSaveTime":0,"CurrentWave":0,"EnemiesSaveData":[{"Tier":1,"Type":0,
            "DataJson":"{\"Position\":{\"x\":1,\"y\":0,\"z\":-3},\"CurrentHealth\":2.5,\"MaxHealth\":10}"}],"PickablesSaveData":[]}
            """.ReplaceLineEndings(""), text);
    }

    [Fact]
    public void An_enemy_saved_before_its_greatest_health_was_has_that_of_its_kind_or_what_it_had()
    {
        var health = Enemy(GameLayers.Enemy, health: 10).Require<Health>();
        // The text has no greatest health. A saved 4 fits under the 10 the enemy has, which stays;
        // a saved 25 does not, and raises it to 25.
        foreach (var (saved, greatest) in new[] { (4f, 10f), (25, 25) })
        {
            health.Require<EnemyStateRestorer>().Restore($$"""{"CurrentHealth":{{saved}}}""");
            Assert.Equal((saved, greatest), (health.Current, health.Maximum));
        }
    }

    [Fact]
    public void A_boss_is_saved_even_during_its_entrance()
    {
        // Stands on the default layer, not on the enemies' one, and is collected because of its
        // BossType.
        Enemy(GameLayers.Default, health: 9).Add<BossType>();
        Assert.Single(EnemySaveData.Collect(GameLayers.Enemies));
    }

    [Fact]
    public void A_robot_comes_back_with_its_share_of_a_health_that_has_grown()
    {
        // 50 of 200 is a quarter, and a quarter of 300 is 75.
        var health = new Health { Current = 50, Maximum = 200 };
        var restorer = Objects.New("Robot").With(health).With(new LeveledCharacter()).Add<RobotStateRestorer>();
        string saved = restorer.GetData();
        health.Maximum = 300;
        restorer.Restore(saved);
        Assert.Equal(75, health.Current);
    }

    [Fact]
    public void A_camera_keeps_its_pitch_and_a_pickup_its_turn()
    {
        var camera = BattleCamera.Following().Require<VirtualCamera>();
        // The text holds only the field of view and the angle; the pitch has to come from the
        // camera itself.
        BattleSetup.Place(new CameraStateRestorer { Camera = camera }).Restore("""{"Fov":50,"Angle":90}""");
        Assert.Equal(50, camera.FieldOfView);
        Assert.InRange(Vector3.Distance(new(BattleCamera.Pitch, 90, 0), camera.Transform.Euler), 0, 0.01f);

        string pickup = Objects.New("Gem").Turned(0, -90, 0).Add<PickableStateRestorer>().GetData();
        // A turn of -90 degrees is written as 270, which faces the same way.
        Assert.Equal(270, CompactJson.Read<PickableStateRestorer.SaveData>(pickup)!.Rotation.Y, tolerance: 0.01);
    }

    static SceneObject Enemy(int layer, float health) => Objects.New("Enemy").OnLayer(layer)
        .With(new Health { Current = health }).With(new EnemyTypeMarker { Tier = TierType.Tier2 }).With(new EnemyStateRestorer());
}
