/*
 * Builds the stages of a shooting lesson, all driven by this one script. Each static factory sets
 * up a room that ends either when its detector is entered or when the last of its pooled dummies
 * dies. Initialize has to come first, because it stores the context through which both endings
 * call TriggerNextState. EnterState then opens the room, spawns dummies if none stand yet and
 * makes them vulnerable. The list of living dummies links these steps: Spawn fills it, the delayed
 * freeze walks it and OnDied empties it.
 */
using System.Collections;
using static Content.Feedbacks;

namespace Screens;

/// <summary>Ground with targets that nothing hurts before their lesson. Walking in ends a lesson, and so does the last hit.</summary>
public sealed class TrainingRoom : Script, IOnBoardingElement
{
    /// <summary>Crossing it, the robot has the first dummies in its sights.</summary>
    const float RangeLine = -3;

    static readonly Vector2 Exit = new(0, 6);

    /// <summary>The dummies stand still, unless this lets them go in their lesson.</summary>
    [Dormant] internal bool UnfreezeOnLocked;

    internal FeedbackPlayer? DeactivationFeedback;

    /// <summary>
    /// Holds the living dummies only; an empty list means both "spawn now" in EnterState and
    /// "lesson over" in OnDied.
    /// </summary>
    readonly List<Health> spawnedEnemies = [];
    ObjectDetector? detector;
    ObjectPool? enemyPooler;
    List<Transform> spawnPoints = [];
    FeedbackPlayer? activationFeedback;
    OnBoardingContext context = null!;
    bool freezeOnSpawn = true, detected, isOpen;

    /// <summary>The targets stand there from the start, not from their lesson on.</summary>
    bool spawnOnStart;

    public IReadOnlyList<string> OnBoardingStatesTargets { get; private init; } = [];

    /// <summary>Leads the robot up to the dummies.</summary>
    /// <param name="width">Of the yard, from fence to fence.</param>
    public static SceneObject Threshold(float width)
    {
        const float Depth = 10;
        // Centred at z = -3 + 10 / 2 = 2, the box reaches from -3 to 7, so its edge lies on
        // RangeLine.
        var line = Objects.New("Line").OnLayer(GameLayers.Pickup).At(0, 1, RangeLine + Depth / 2)
            .With(new BoxCollider { IsTrigger = true, Size = new(width, 2, Depth) })
            .With(new ObjectDetector { TargetLayers = GameLayers.Players }).As(out ObjectDetector detector);
        return Objects.New("Threshold").Holding(line)
            .With(new TrainingRoom { OnBoardingStatesTargets = [TrainingPlace.Approach], detector = detector });
    }

    public static SceneObject Range()
    {
        var room = new TrainingRoom { OnBoardingStatesTargets = [TrainingPlace.Shoot], spawnOnStart = true };
        return room.Manned("Range", TrainingDummy.Standing, (-6, 2), (-3.2f, 4), (0, 4.8f), (3.2f, 4), (6, 2));
    }

    public static SceneObject Crowd()
    {
        // A checkerboard: 7 columns by 6 rows make 42 cells, and the even sums of x and z keep 21.
        // Cell (-3, -1) stands at (-9.6, -2.4), while (-3, -2) is left out.
        var places =
            from x in Enumerable.Range(-3, 7)
            from z in Enumerable.Range(-2, 6)
            where (x + z) % 2 == 0
            select new Spot(3.2f * x, 2.4f * z);
        var room = new TrainingRoom { OnBoardingStatesTargets = [TrainingPlace.Company], freezeOnSpawn = false };
        return room.Manned("Crowd", TrainingDummy.Hopping, [.. places]);
    }

    public static SceneObject WayOut()
    {
        var board = Springboard.Build(TrainingPlace.WonEvent, out var detector).At(Exit.X, 0, Exit.Y).Inactive();
        var exit = Objects.New("WayOut").Holding(board);
        return exit.With(new TrainingRoom
        {
            OnBoardingStatesTargets = [TrainingPlace.Leave], detector = detector,
            activationFeedback = exit.Playing(new ActivateFeedback(board)),
        });
    }

    public void Initialize(OnBoardingContext context)
    {
        this.context = context;
        detector?.ObjectEntered.Add(OnEntered);
        if (spawnOnStart) Spawn();
    }

    public void EnterState(OnBoardingState state)
    {
        isOpen = true;
        activationFeedback?.Play();
        // Dummies spawned in Initialize are kept, not doubled. A room without spawn points passes
        // through Spawn with nothing to place.
        if (spawnedEnemies.Count == 0) Spawn();
        if (UnfreezeOnLocked) Run(InNextFrame(static enemy => enemy.Character?.Unfreeze()));
        // Comes after Spawn so that dummies placed just now are included.
        foreach (var enemy in spawnedEnemies) enemy.MakeVulnerable();
    }

    public void ExitState(OnBoardingState state) => DeactivationFeedback?.Play();

    protected override void OnDestroyed() => detector?.ObjectEntered.Remove(OnEntered);

    void OnEntered(SceneObject _)
    {
        // Ends the lesson once, however often the detector is entered afterwards.
        if (detected) return;
        detected = true;
        context.TriggerNextState();
    }

    void Spawn()
    {
        foreach (var point in spawnPoints)
        {
            // A spot that gets no dummy is skipped, so the lesson then needs one death fewer.
            if (enemyPooler?.Take() is not { } enemy) continue;
            enemy.Transform.Position = point.Position;
            enemy.Active = true;
            var health = enemy.Require<Health>();
            health.Revive();
            health.Died.Add(OnDied);
            health.Character?.Ability<OrientationAbility>()?.Face(point.Forward);
            spawnedEnemies.Add(health);
            if (ServiceLocator.TryGetManager(out EntityStorage? storage)) storage.AddEntity(enemy);
        }
        if (freezeOnSpawn) Run(InNextFrame(Freeze));
    }

    /// <summary>Freezing works from one frame after a spawn on.</summary>
    IEnumerator InNextFrame(Action<Health> change)
    {
        yield return null;
        // Reads the list after the wait, so a dummy that died meanwhile is left out.
        spawnedEnemies.ForEach(change);
    }

    void Freeze(Health enemy)
    {
        enemy.Character?.Freeze();
        // Looks at isOpen a frame after the spawn: if the lesson opened in between, the dummy must
        // not become immune again.
        enemy.Immune = !isOpen;
    }

    void OnDied(Health enemy)
    {
        // Spawn subscribes at every take, so a reused dummy would otherwise report one death
        // twice.
        enemy.Died.Remove(OnDied);
        spawnedEnemies.Remove(enemy);
        if (ServiceLocator.TryGetManager(out EntityStorage? storage)) storage.RemoveEntity(enemy.Object);
        if (spawnedEnemies.Count == 0) context.TriggerNextState();
    }

    SceneObject Manned(string name, Func<SceneObject> dummy, params Spot[] spots)
    {
        // Spawn faces each dummy along its spot's forward, so this half turn decides where they
        // look.
        SceneObject[] places = [.. spots.Select(spot => spot.Place(Objects.New("Spot")).Turned(0, 180, 0))];
        spawnPoints = [.. places.Select(place => place.Transform)];
        // One dummy per spot, enough for a single Spawn.
        enemyPooler = new SimplePool { Builder = new(dummy), Size = spots.Length };
        return Objects.New(name).Holding(places).With(enemyPooler).With(this);
    }
}
