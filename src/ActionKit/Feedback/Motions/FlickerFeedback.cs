namespace ActionKit;

/// <summary>Flashes every mesh of a model white.</summary>
public sealed class FlickerFeedback(SceneObject? model) : Feedback
{
    public SceneObject? Model = model;
    public float Seconds = 0.12f;
    /// <summary>1 is all white.</summary>
    public float Strength = 1;
    /// <summary>How often it lights up in that time.</summary>
    public int Flashes = 1;

    readonly List<MeshView> meshes = [];

    public FlickerFeedback() : this(null) { }

    protected internal override float Length => Seconds;

    protected internal override void Begin(FeedbackPlayer player)
    {
        meshes.Clear();
        Model.Live()?.AllInChildren(meshes, inactiveToo: true);
    }

    protected internal override void Show(float share)
    {
        float phase = share * Flashes % 1;
        Flash(HasEnded ? 0 : Strength * (1 - phase * phase));
    }

    protected internal override void Stop(bool unfinished)
    {
        if (unfinished) Flash(0);
    }

    void Flash(float amount)
    {
        foreach (var mesh in meshes) mesh.Material.Flash = amount;
    }
}
