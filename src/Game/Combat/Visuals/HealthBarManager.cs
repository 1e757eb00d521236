using ActionKit;

namespace Game;

/// <summary>One kind of floating health bar.</summary>
/// <param name="Template">Builds an <see cref="AssignableHealthBar"/>.</param>
[Shared]
public sealed record HealthBarProperty(Template Template, HealthBarTarget Target, bool ShowOnFull = true);

/// <summary>
/// Lends out the bars that float over the fighters, and hides them with the HUD, and all but the player's while a boss changes. A bar comes
/// back by itself when its character dies or leaves.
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

    /// <summary>How long a boss who changes is seen without the others' bars.</summary>
    public float TurnSeconds;

    readonly Dictionary<Template, SimplePool> bars = [];
    SimplePool? labels, playerLabels;
    SceneObject? others;
    BarQuota? quota;

    public void Initialize()
    {
        if (labels is not null) return;
        others = Objects.New<UiRect>("Others", Canvas).With(new UiGroup());
        foreach (var property in HealthBarProperties.DistinctBy(property => property.Template))
        {
            int size = property.ShowOnFull ? InitialPoolSize : CrowdPoolSize;
            var row = property.Target == HealthBarTarget.Player ? Canvas : others;
            bars[property.Template] = NewPool($"HPBarPooler[{property.Target}]", row, property.Template, size);
        }
        labels = NewPool("HealthTextPooler", others, LabelTemplate, CrowdPoolSize);
        playerLabels = NewPool("PlayerTextPooler", Canvas, LabelTemplate, size: 1);
        quota = new BarQuota(MostOnHurt);
        HudManager.Instance?.Elements.Add(Object);
    }

    /// <summary>Does nothing before <see cref="Initialize"/>.</summary>
    public void AssignProgressBar(Character character)
    {
        if (labels is null) return;

        var marker = character.Get<HealthBarMarker>();
        var property = marker is null ? HealthBarProperties[0] : PropertyOf(marker.TargetKind);
        var label = property.Target == HealthBarTarget.Player ? playerLabels!.Take()!.Require<Label>() : GetHealthText();
        GetProgressBarByProperties(property).Bind(character, marker, label, marker is null || property.ShowOnFull, quota);
    }

    public AssignableHealthBar GetProgressBarByProperties(HealthBarProperty property) =>
        bars[property.Template].Take()!.Require<AssignableHealthBar>();

    public Label GetHealthText() => labels!.Take()!.Require<Label>();

    public void OnBusEvent(BossTurned e)
    {
        if (others?.Get<UiGroup>() is not { } group) return;
        group.Alpha = 0;
        this.CallAfter(TurnSeconds, unscaled: false, () => group.Alpha = 1);
    }

    protected override void OnActivated() => this.ListenToBus();

    protected override void OnDeactivated() => others.Live()?.Get<UiGroup>()?.Alpha = 1;

    HealthBarProperty PropertyOf(HealthBarTarget target)
    {
        foreach (var property in HealthBarProperties)
            if (property.Target == target) return property;
        throw new ContentException($"{this}, {nameof(HealthBarProperties)}: expected a bar for {target}.");
    }

    static SimplePool NewPool(string name, SceneObject parent, Template template, int size)
    {
        var pool = Objects.New<UiRect>(name, parent)
            .Add(new SimplePool { Builder = template, Size = size, NestUnderSelf = true, PrewarmOverFrames = true });
        pool.Fill();
        return pool;
    }
}
