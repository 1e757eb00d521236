using ActionKit;

namespace Game;

/// <summary>One kind of floating health bar.</summary>
/// <param name="Template">Builds an <see cref="AssignableHealthBar"/>.</param>
[Shared]
public sealed record HealthBarProperty(Template Template, HealthBarTarget Target, bool ShowOnFull = true);

/// <summary>
/// Lends out the bars that float over the fighters, and hides them with the HUD and while a boss changes. A bar comes back by itself when
/// its character dies or leaves.
/// </summary>
public sealed class HealthBarManager : Script, IBusListener<BossTurned>
{
    const int InitialPoolSize = 8;

    /// <summary>How many bars that show only on the hurt may be seen at once.</summary>
    public const int MostOnHurt = 5;

    /// <summary>The rectangle under which all bars hang.</summary>
    public SceneObject Canvas = null!;

    /// <summary>Bars for the hurt, and labels, made while the battle begins: every enemy of a horde is lent one as it comes.</summary>
    public int CrowdPoolSize = 8;

    /// <summary>The first serves characters without a <see cref="HealthBarMarker"/>.</summary>
    public List<HealthBarProperty> HealthBarProperties = [];

    public Template LabelTemplate = null!;

    /// <summary>How long a boss who changes is seen without them.</summary>
    public float TurnSeconds;

    readonly Dictionary<Template, SimplePool> bars = [];
    SimplePool? labels;
    BarQuota? quota;

    public void Initialize()
    {
        if (labels is not null) return;
        foreach (var property in HealthBarProperties.DistinctBy(property => property.Template))
        {
            int size = property.ShowOnFull ? InitialPoolSize : CrowdPoolSize;
            bars[property.Template] = NewPool($"HPBarPooler[{property.Target}]", property.Template, size);
        }
        labels = NewPool("HealthTextPooler", LabelTemplate, CrowdPoolSize);
        quota = new BarQuota(MostOnHurt);
        HudManager.Instance?.Elements.Add(Object);
    }

    /// <summary>Does nothing before <see cref="Initialize"/>.</summary>
    public void AssignProgressBar(Character character)
    {
        if (labels is null) return;

        var marker = character.Get<HealthBarMarker>();
        var property = marker is null ? HealthBarProperties[0] : PropertyOf(marker.TargetKind);
        GetProgressBarByProperties(property).Bind(character, marker, GetHealtText(), marker is null || property.ShowOnFull, quota);
    }

    public AssignableHealthBar GetProgressBarByProperties(HealthBarProperty property) =>
        bars[property.Template].Take()!.Require<AssignableHealthBar>();

    public Label GetHealtText() => labels!.Take()!.Require<Label>();

    public void OnBusEvent(BossTurned e)
    {
        var group = Canvas.GetOrAdd<UiGroup>();
        group.Alpha = 0;
        this.CallAfter(TurnSeconds, unscaled: false, () => group.Alpha = 1);
    }

    protected override void OnActivated() => LevelBus.Add(this);

    protected override void OnDeactivated()
    {
        LevelBus.Remove(this);
        Canvas.Get<UiGroup>()?.Alpha = 1;
    }

    HealthBarProperty PropertyOf(HealthBarTarget target)
    {
        foreach (var property in HealthBarProperties)
            if (property.Target == target) return property;
        throw new ContentException($"{this}, {nameof(HealthBarProperties)}: expected a bar for {target}.");
    }

    SimplePool NewPool(string name, Template template, int size)
    {
        var pool = Objects.New<UiRect>(name, Canvas)
            .Add(new SimplePool { Builder = template, Size = size, NestUnderSelf = true, PrewarmOverFrames = true });
        pool.Fill();
        return pool;
    }
}
