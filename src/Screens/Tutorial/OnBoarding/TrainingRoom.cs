/*
 * Runs a lesson that ends when something enters the detector or when the last target dies. Targets
 * come from a pool, either in Initialize or on entering the lesson, and spawnedEnemies holds those
 * still alive. Freezing and unfreezing wait a frame, while EnterState makes the targets vulnerable
 * at once; isOpen keeps the late freeze from undoing that.
 */
using System.Collections;

namespace Screens;

/// <summary>Ground with targets that nothing hurts before their lesson. Walking in ends a lesson, and so does the last hit.</summary>
public sealed class TrainingRoom : Script, IOnBoardingElement
{
    public List<string> TargetStates = [];
    public ObjectDetector? Detector;

    /// <summary>The targets stand there from the start, not from their lesson on.</summary>
    public bool SpawnOnStart;

    public ObjectPool? EnemyPooler;

    /// <summary>The dummies stand still, unless <see cref="UnfreezeOnLocked"/> lets them go in their lesson.</summary>
    public bool FreezeOnSpawn = true, UnfreezeOnLocked;

    public List<Transform> SpawnPoints = [];
    public FeedbackPlayer? ActivationFeedback, DeactivationFeedback;

    readonly List<Health> spawnedEnemies = [];
    OnBoardingContext context = null!;
    bool detected, isOpen;

    public IReadOnlyList<string> OnBoardingStatesTargets => TargetStates;

    public void Initialize(OnBoardingContext context)
    {
        this.context = context;
        Detector?.ObjectEntered += OnEntered;
        if (SpawnOnStart) Spawn();
    }

    public void EnterState(OnBoardingState state)
    {
        // Set before Spawn, whose delayed Freeze reads it: targets spawned here get Immune = false
        // a frame later, while those frozen before the lesson got true and wait for
        // MakeVulnerable.
        isOpen = true;
        ActivationFeedback?.Play();
        if (spawnedEnemies.Count == 0) Spawn();
        if (UnfreezeOnLocked) Run(InNextFrame(static enemy => enemy.Character?.Unfreeze()));
        foreach (var enemy in spawnedEnemies) enemy.MakeVulnerable();
    }

    public void ExitState(OnBoardingState state) => DeactivationFeedback?.Play();

    protected override void OnDestroyed() => Detector?.ObjectEntered -= OnEntered;

    void OnEntered(SceneObject _)
    {
        // Only the first entry counts, so walking out and in again does not skip a lesson.
        if (detected) return;
        detected = true;
        context.TriggerNextState();
    }

    void Spawn()
    {
        foreach (var point in SpawnPoints)
        {
            // Without a pool, or when it gives nothing, this point stays empty.
            if (EnemyPooler?.Take() is not { } enemy) continue;
            enemy.Transform.Position = point.Position;
            enemy.Active = true;
            var health = enemy.Require<Health>();
            health.Revive();
            health.Died.Add(OnDied);
            health.Character?.Ability<OrientationAbility>()?.Face(point.Forward);
            spawnedEnemies.Add(health);
            if (ServiceLocator.TryGetManager(out EntityStorage? storage)) storage.AddEntity(enemy);
        }
        if (FreezeOnSpawn) Run(InNextFrame(Freeze));
    }

    /// <summary>Freezing works from one frame after a spawn on.</summary>
    IEnumerator InNextFrame(Action<Health> change)
    {
        yield return null;
        // Reads the list a frame later, so a target that died meanwhile is left out.
        spawnedEnemies.ForEach(change);
    }

    void Freeze(Health enemy)
    {
        enemy.Character?.Freeze();
        enemy.Immune = !isOpen;
    }

    void OnDied(Health enemy)
    {
        // The pool may hand the same object out again, and Spawn would then add a second handler.
        enemy.Died.Remove(OnDied);
        spawnedEnemies.Remove(enemy);
        if (ServiceLocator.TryGetManager(out EntityStorage? storage)) storage.RemoveEntity(enemy.Object);
        if (spawnedEnemies.Count == 0) context.TriggerNextState();
    }
}
