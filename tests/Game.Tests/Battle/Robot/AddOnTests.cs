using ActionKit;

namespace Game.Tests;

public class AddOnTests : EffectsTest
{
    [Theory, InlineData(true), InlineData(false)]
    public void Auto_shoot_follows_the_target_and_a_pause_ends_it_only_if_it_may_change(bool mayChange)
    {
        var input = Objects.New("Input").Add<InputManager>();
        Cast.Spawn(() => Cast.Player().With(new CharacterAutoAim { TargetLayers = Cast.Enemies }).As(out CharacterAutoAim aim)
            .With(new CharacterAutoShoot { AutoAim = aim, AllowedToChange = mayChange }));
        int presses = 0;
        input.ShootButton.Changed += () => presses += input.ShootButton.State == ButtonState.ButtonDown ? 1 : 0;
        var enemy = Enemy(z: 4);
        Play(1);
        Assert.Equal((1, true), (presses, input.ShootButton.IsHeld));

        input.ReleaseShoot();
        Play(0.3f);
        Assert.True(input.ShootButton.IsHeld);
        LevelBus.Raise(new LevelEvent(LevelEventKind.UnPause));
        Play(0.3f);
        Assert.Equal(!mayChange, input.ShootButton.IsHeld);
        enemy.Health!.Kill();
        Play(0.3f);
        Assert.False(input.ShootButton.IsHeld);
    }

    [Theory, InlineData(-15, true), InlineData(-14.9f, false)]
    public void Whoever_falls_too_deep_dies_as_nobodys_kill(float height, bool dies)
    {
        Objects.New("Observer").Add<CharacterHeightObserver>();
        var enemy = Enemy();
        enemy.Health!.Revive();
        enemy.Transform.Position = Vector3.Up * height;
        Step();
        Assert.Equal((dies, dies), (enemy.IsDead, enemy.Health.Killer == Killer.NonPlayer));
    }

    [Fact]
    public void A_drop_table_keeps_the_first_entry_of_each_type_also_when_replaced_or_copied()
    {
        var table = Objects.New("Chest").Add<CharacterDropPickableOnDeath>();
        table.SetPossibleDrop([new(PickableItemType.Gem, 1)]);
        table.SetPossibleDrop([new(PickableItemType.Gold, 50), new(PickableItemType.XP, 30), new(PickableItemType.Gold, 80)]);
        var copy = Objects.Copy(table.Object).Require<CharacterDropPickableOnDeath>();
        Assert.Equal([50, 30], copy.PossibleDrop.Select(drop => drop.DropChance));
    }

    [Fact]
    public void Stats_are_written_by_name()
    {
        var robot = Gunner();
        var stats = robot.Object.Add(new CharacterStatsContainer { Character = robot, Abilities = [.. robot.Abilities] });
        robot.Health!.Current = 50;
        foreach (var name in Enum.GetValues<StatsName>()) stats.SetValue(name, 200);
        Assert.Equal((100, 200, 200), (robot.Health.Current, robot.Require<MovementAbility>().MoveSpeed, Held(robot).TimeBetweenUses));
        Assert.Equal((200, 0), (stats.GetValue(StatsName.Health), stats.GetValue(StatsName.Damage)));
    }
}
