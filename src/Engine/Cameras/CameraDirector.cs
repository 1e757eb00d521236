/*
 * Advances each registered virtual camera once a step, picks the winner and writes its pose,
 * blended and shaken, to the main camera. The list's order carries the tie rule: PutLast moves a
 * camera to the end, and a later entry beats an equal one. Losers are advanced too, so their lag
 * keeps running and their pose is up to date when they win.
 */
namespace Engine;

/// <summary>Puts the main camera where the winning virtual camera wants it, blending when the winner changes.</summary>
static class CameraDirector
{
    static readonly List<VirtualCamera> candidates = [];

    static Camera? placed;
    static CameraPose shown, blendStart;
    static float blendTime, blended;

    public static VirtualCamera? Current { get; private set; }

    public static void PutLast(VirtualCamera camera)
    {
        candidates.Remove(camera);
        candidates.Add(camera);
    }

    public static void Remove(VirtualCamera camera) => candidates.Remove(camera);

    // Real time throughout: the camera travels to a boss or a chest while the battle stands still.
    public static void Step()
    {
        var tremble = CameraShake.Advance(Clock.RealDelta);
        VirtualCamera? winner = null;
        CameraPose wanted = default;
        foreach (var candidate in candidates)
        {
            var pose = candidate.Advance(Clock.RealDelta);
            if (winner is null || candidate.Priority >= winner.Priority) (winner, wanted) = (candidate, pose);
        }

        var camera = Camera.Main;
        // Another main camera, or a winner after none, cuts. Otherwise the blend sets out from the
        // pose shown last, even halfway through an earlier blend, so that the picture does not
        // jump.
        if (camera != placed) blendTime = 0;
        else if (winner != Current) (blendStart, blended, blendTime) = (shown, 0, Current is null ? 0 : winner?.BlendTime ?? 0);
        (Current, placed) = (winner, camera);
        if (camera is null || winner is null) return;

        blended += Clock.RealDelta;
        shown = blended < blendTime ? CameraPose.Blend(blendStart, wanted, Maths.SmoothStep(0, 1, blended / blendTime)) : wanted;
        // The tremble stays out of the shown pose, or the next blend would start from a shaken
        // place.
        camera.Transform.Position = shown.Position + shown.Rotation * new Vector3(tremble, 0);
        camera.Transform.Rotation = shown.Rotation;
        camera.FieldOfView = shown.FieldOfView;
    }

    public static void Reset()
    {
        (Current, placed) = (null, null);
        CameraShake.Reset();
    }
}
