/*
 * Runs the play on a sandbox page, from the robot's arrival to its revivals. OnStarted starts
 * Begin, which waits for the LevelManager, wires the robot's health and gun to the display, and
 * only then hands over to the page. Spawn draws enemies and their bars from pools, and each death
 * comes back through Count, which updates the list and tells the listeners of Killed. The robot's
 * own death starts ComeBack instead. Spawn, Around and Gun rely on what Begin sets up, so they
 * can't be used before it has come that far.
 */
using System.Collections;

namespace Sandbox;

/// <summary>Stands in for the game's rules: brings in robot and enemies, works the trigger, and revives the robot.</summary>
public sealed class Arena : Script
{
    /// <summary>
    /// Measured from the middle, so the field is 30 by 36.
    /// </summary>
    public static readonly Vector2 Half = new(15, 18);

    const float RobotHealth = 100, SecondsDead = 2;
    /// <summary>A revival throws enemies back from this near, with this force.</summary>
    const float ComebackRadius = 7, ComebackForce = 45;

    /// <summary>
    /// This and the next three must be set by whoever creates the arena, as Begin uses them without
    /// a check.
    /// </summary>
    public Page Page = null!;
    public SceneObject Bars = null!;
    public Label Status = null!;
    public Slider Magazine = null!;
    /// <summary>Shoots whenever the robot has a target. A page that tries something else may switch it off.</summary>
    public bool AutoShoots = true;

    /// <summary>
    /// One pool for each template, made when Place first needs it.
    /// </summary>
    readonly Dictionary<Template, SimplePool> pools = [];
    readonly Template enemyBar = new(BattleGauges.EnemyBar);
    readonly List<Character> enemies = [];
    SimplePool bars = null!;
    /// <summary>
    /// Null until Begin has the robot, so OnFrame releases the trigger until then.
    /// </summary>
    CharacterAutoAim? autoAim;

    public Character Robot { get; private set; } = null!;
    public ProjectileWeapon Gun => (ProjectileWeapon)Robot.Require<WeaponHandler>().CurrentWeapon!;
    /// <summary>The living ones.</summary>
    public IReadOnlyList<Character> Enemies => enemies;
    public int Kills { get; private set; }
    public Signal<Character> Killed { get; } = new();

    /// <summary>An object from that template's pool, active at that place.</summary>
    public SceneObject Place(Template template, Vector3 at)
    {
        if (!pools.TryGetValue(template, out var pool))
            pools[template] = pool = Object.Add(new SimplePool { Builder = template, Size = 8 });
        var placed = pool.Take()!;
        placed.Transform.Position = at;
        placed.Active = true;
        return placed;
    }

    public Character Spawn(Template kind, Vector3 at)
    {
        var enemy = Place(kind, at).Require<Character>();
        enemies.Add(enemy);
        enemy.Health!.Revive();
        // A pooled enemy may still have this listener from an earlier life. Without the removal,
        // one death could be counted twice.
        enemy.Health.Died.Remove(Count);
        enemy.Health.Died.Add(Count);
        bars.Take()!.Require<AssignableHealthBar>().Bind(enemy, enemy.Get<HealthBarMarker>(), label: null, showOnFull: false);
        enemy.Require<PooledObject>().NotifySpawnComplete();
        return enemy;
    }

    /// <summary>A random place on the field, that far from the robot.</summary>
    public Vector3 Around(float distance)
    {
        var (centre, way) = (Robot.Transform.Position.XZ, Vector3.FromYaw(Rand.Range(0f, 360f)).XZ * distance);
        var (place, most) = (centre + way, Half - Vector2.One);
        // Beyond the edge, the step goes the opposite way. With the robot at x = 10 and a step of
        // 8, 18 is over the limit of 14, so x becomes 2. A step of 30 gives -20, which the clamp
        // below brings to -14, nearer than asked.
        if (MathF.Abs(place.X) > most.X) place.X = centre.X - way.X;
        if (MathF.Abs(place.Y) > most.Y) place.Y = centre.Y - way.Y;
        return Vector2.Clamp(place, -most, most).OnGround;
    }

    protected override void OnStarted() => Run(Begin());

    protected override void OnFrame(float dt)
    {
        if (Input.WasPressed(Key.K)) LevelManager.Player?.Health?.Kill();
        if (Input.WasPressed(Key.Backspace)) SceneLoader.Load(Page.Address);
        if (Input.WasPressed(Key.Tab)) SceneLoader.Load(Pages.After(Page).Address);

        if (AutoShoots && autoAim?.Target is not null) Require<InputManager>().PressShoot();
        else Require<InputManager>().ReleaseShoot();
    }

    IEnumerator Begin()
    {
        bars = Bars.Add(new SimplePool { Builder = enemyBar, NestUnderSelf = true });
        yield return Require<LevelManager>().Initialise();

        Robot = LevelManager.Player!;
        autoAim = Robot.Ability<CharacterAutoAim>();
        var health = Robot.Health!;
        // Assigned from right to left: the maximum first, the current health last.
        health.Current = health.Initial = health.Maximum = RobotHealth;
        health.Died.Add(_ => Run(ComeBack()));
        Gun.AutoReload = true;
        Gun.HitMultipliers.Add(new CriticalHitMultiplier(chance: 0.12f, factor: 2));
        // The cast prevents whole-number division, so 3 of 12 shows 0.25, and the lower bound of 1
        // prevents division by zero.
        Gun.Shot.Add(_ => Magazine.Value = (float)Gun.Loaded / Math.Max(1, Gun.MagazineSize));
        Gun.ReloadProgress.Add(reload => Magazine.Value = 1 - reload.Remaining / reload.Total);
        ShowRobotBar();
        Status.Text = Page.Name;
        // Last, so that the page finds robot, gun and pools ready.
        Page.Begin(this);
    }

    IEnumerator ComeBack()
    {
        yield return Wait.Seconds(SecondsDead);
        LevelBus.Raise(new LevelEvent(LevelEventKind.RespawnStarted));
        while (Robot.IsDead) yield return null;

        ShowRobotBar();
        foreach (var enemy in enemies)
            if (enemy.Transform.Position - Robot.Transform.Position is var away && away.Length() < ComebackRadius)
                enemy.Controller!.Impact(away, ComebackForce);
    }

    void ShowRobotBar()
    {
        // Runs again after each revival, so a bar that is already there is bound anew instead of
        // built twice.
        var bar = Bars.Find("PlayerBar") ?? Objects.Build(BattleGauges.PlayerBar, Bars);
        bar.Require<AssignableHealthBar>().Bind(Robot, Robot.Get<HealthBarMarker>(), label: null, showOnFull: true);
    }

    void Count(Health dead)
    {
        // Removed and counted before the signal is raised, so listeners find Enemies and Kills up
        // to date.
        enemies.Remove(dead.Character!);
        Status.Text = $"{Page.Name}: {++Kills}";
        Killed.Raise(dead.Character!);
    }
}
