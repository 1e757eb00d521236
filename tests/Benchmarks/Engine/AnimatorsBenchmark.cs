/*
 * One graph is shared by a crowd of animators, each on an object whose children are named after
 * the bones that the clips move. Step sets the parameters of each animator from the frame number
 * and its own index, then advances the engine, so the timing covers both. The indices spread the
 * changes of state over the steps instead of letting them fall together.
 */
namespace Benchmarks;

/// <summary>A crowd that walks, stops and shoots: every bone moves in every step, and some animators are always blending.</summary>
sealed class AnimatorsBenchmark : IBenchmark
{
    const int Enemies = 300;

    static readonly string[] Bones = ["Body", "Head", "LegL", "LegR", "ArmL", "ArmR"];

    static readonly AnimationClip Idle = AnimationClip.Loop("Idle", 2).Squash("Body", Beat.Swell, 0.05f);

    static readonly AnimationClip Walk = AnimationClip.Loop("Walk", 0.6f)
        .Move("Body", Beat.Hop.Times(2), y: 0.06f).Turn("Head", Beat.Sway.Late(0.1f), z: 5)
        .Turn("LegL", Beat.Sway, x: 30).Turn("LegR", Beat.Sway, x: -30)
        .Turn("ArmL", Beat.Sway, x: -20).Turn("ArmR", Beat.Sway, x: 20)
        .Event(0, "Step", 0).Event(0.5f, "Step", 1);

    static readonly AnimationClip Recoil = AnimationClip.Once("Recoil", 0.2f).Move("ArmR", Beat.Kick, z: -0.2f);

    /// <summary>
    /// The recoil has a layer of its own, so a shot plays over standing or walking without leaving
    /// either.
    /// </summary>
    static readonly AnimationGraph Graph = new AnimationGraph(Idle).While("Walking", Walk).Layer().On("Shoot", Recoil);

    public string Name => "animators";

    public void Run(Budgets budgets)
    {
        using var engine = new EngineTest();
        var crowd = Enumerable.Range(0, Enemies).Select(_ => Objects.Build(Enemy).Require<Animator>()).ToArray();

        var timing = Timing.Of(() => Step(crowd), steps: 3000, warmUp: 6000);

        budgets.AtMost($"{Enemies} animators of {Bones.Length} bones, mean step", timing.Mean, 0.5, "ms");
        budgets.AtMost("garbage a step", timing.BytesPerStep, 0, "bytes");
    }

    static SceneObject Enemy() =>
        Objects.New("Enemy").Holding(Bones.Select(bone => Objects.New(bone))).With(new Animator { Graph = Graph });

    static void Step(Animator[] crowd)
    {
        for (int i = 0; i < crowd.Length; i++)
        {
            // A cycle of 200 steps, shifted by one for each neighbour: 21 steps standing, then 179
            // walking. The trigger falls at phases 0, 50, 100 and 150, so six of the 300 shoot in
            // each step.
            int phase = (Clock.Frame + i) % 200;
            crowd[i].SetBool("Walking", phase > 20);
            if (phase % 50 == 0) crowd[i].SetTrigger("Shoot");
        }
        EngineTest.Step();
    }
}
