using static Game.StageChest;

namespace Content;

/// <summary>How the chests of the scene move.</summary>
static class ChestFigures
{
    /// <summary>Degrees by which the lid stands open, and the height from which a chest drops.</summary>
    const float OpenAngle = -115, DropHeight = 5;

    const float DropSeconds = 0.8f, Landing = FallSeconds / DropSeconds;

    static readonly AnimationGraph Moves = new AnimationGraph(AnimationClip.Loop(Idle, 1.6f).Squash("Body", Beat.Swell, 0.04f))
        .State(AnimationClip.Once(Opens, 0.6f).Turn("Lid", Ease.OutBack, x: OpenAngle).Move("Body", Beat.Hop, y: 0.35f))
        .State(AnimationClip.Once(QuickOpens, 0.5f).Turn("Lid", Beat.Hop, x: OpenAngle).Squash("Body", Beat.Kick, 0.15f))
        .State(AnimationClip.Once(Closes, 0.4f).Turn("Lid", Beat.Keys((0, 1), (1, 0)), x: OpenAngle))
        .State(AnimationClip.Once(Disappears, 0.35f).Grow("Body", Ease.InBack, all: -1))
        .State(AnimationClip.Once(Appears, 0.4f).Grow("Body", Beat.Keys((0, 1), (0.7f, -0.15f), (1, 0)), all: -1))
        .State(AnimationClip.Once(StageChest.Drops, DropSeconds)
            .Move("Body", new Beat(t => 1 - t * t).During(0, Landing), y: DropHeight)
            .Squash("Body", Beat.Kick.During(Landing, 1), 0.3f));

    /// <summary>The model that the script drives, with its particles. It has no meshes until a chest is selected.</summary>
    public static SceneObject Build(StageChest script, SOChestsDB chests)
    {
        script.ChestsDB = chests;
        script.MaterialType = MaterialType.DiffuseAndSpecular;
        var lid = Objects.New("Lid").At(0, 0.64f, -0.45f).With(script.Lid = new());
        return Objects.New("Chest").Holding(
                Objects.New("Facing").Turned(0, 200, 0).Scaled(2).Holding(Objects.New("Body").With(script.Body = new()).Holding(lid)),
                StageEffects.Landing().As(out script.ParticlesSpawnChest),
                StageEffects.StarUp().As(out script.ParticlesSpawnCard),
                StageEffects.Landing().As(out script.ParticlesDisappearChest))
            .With(new Animator { Graph = Moves }).With(script);
    }
}
