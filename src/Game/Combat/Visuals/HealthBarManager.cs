using ActionKit;

namespace Game;

/// <summary>One kind of floating health bar.</summary>
/// <param name="Template">Builds an <see cref="AssignableHealthBar"/>.</param>
[Shared]
public sealed record HealthBarProperty(Template Template, HealthBarTarget Target, bool ShowOnFull = true);

/// <summary>Lends out the bars that float over the fighters. A bar comes back by itself when its character dies or leaves.</summary>
public sealed class HealthBarManager : Script
{
    const int InitialLabels = 5;

    /// <summary>The rectangle under which all bars hang.</summary>
    public SceneObject Canvas = null!;
    public int InitialPoolSize = 8;
    /// <summary>The first serves characters without a <see cref="HealthBarMarker"/>.</summary>
    public List<HealthBarProperty> HealthBarProperties = [];
    public Template LabelTemplate = null!;
    /// <summary>How many bars that show only on the hurt may be seen at once.</summary>
    public int MostOnHurt = 5;

    readonly Dictionary<Template, SimplePool> bars = [];
    SimplePool? labels;
    BarQuota? quota;

    public void Initialize()
    {
        if (labels is not null) return;
        foreach (var property in HealthBarProperties.DistinctBy(property => property.Template))
            bars[property.Template] = NewPool($"HPBarPooler[{property.Target}]", property.Template, InitialPoolSize);
        labels = NewPool("HealthTextPooler", LabelTemplate, InitialLabels);
        quota = new BarQuota(MostOnHurt);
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

    HealthBarProperty PropertyOf(HealthBarTarget target)
    {
        foreach (var property in HealthBarProperties)
            if (property.Target == target) return property;
        throw new ContentException($"{this}, {nameof(HealthBarProperties)}: expected a bar for {target}.");
    }

    SimplePool NewPool(string name, Template template, int size)
    {
        var pool = Objects.New<UiRect>(name, Canvas).Add(new SimplePool { Builder = template, Size = size, NestUnderSelf = true });
        pool.Fill();
        return pool;
    }
}
