using System.Collections;

namespace ActionKit;

/// <summary>A pool of copies of one template.</summary>
public sealed class SimplePool : ObjectPool
{
    /// <summary>With the template's name, the name of the scene object under which the copies hang.</summary>
    public const string NamePrefix = "[SimpleObjectPooler] ";

    const int PrewarmedPerFrame = 2;

    /// <summary>How many objects a fill makes.</summary>
    public int Size = 20;

    /// <summary>Makes more when all are out.</summary>
    public bool MayGrow = true;

    /// <summary>All pools of the same template that say so draw on the same objects.</summary>
    public bool ShareWaiting;

    /// <summary>Without it the objects are roots of the scene.</summary>
    public bool NestPooled = true;

    /// <summary>The objects are children of the pool and move with it.</summary>
    public bool NestUnderSelf;

    /// <summary>A fill makes a few objects a frame instead of all at once.</summary>
    public bool PrewarmOverFrames;

    [Authored] Template? builder;
    [Authored] SceneObject? template;
    [Authored] bool templateIsBuilt;

    Stock? stock;
    SceneObject? holder;

    /// <summary>Builds the objects, and a <see cref="Template"/> when that is asked for: one for all pools of this builder.</summary>
    public Template? Builder
    {
        get => builder;
        set
        {
            if (builder == value && (template is null || templateIsBuilt)) return;
            Close();
            (builder, template) = (value, null);
        }
    }

    /// <summary>The inactive object that is copied. After a change, copies of the old one are never handed out again.</summary>
    public SceneObject? Template
    {
        get
        {
            if (template.IsLive() || builder is null) return template.Live();
            templateIsBuilt = true;
            return template = PoolRegistry.BuiltFrom(builder);
        }
        set
        {
            if (template == value && value is not null) return;
            Close();
            builder = null;
            template = value;
            templateIsBuilt = false;
        }
    }

    public override IReadOnlyList<SceneObject> Objects => stock?.Objects ?? [];

    bool IsOpen => stock is not null && holder.IsLive();

    /// <summary>Makes the objects ahead of need; none of them wakes.</summary>
    public void Fill()
    {
        var filled = Open();
        filled.ForgetDestroyed();
        if (PrewarmOverFrames && Object.ActiveInScene) Run(Prewarm(filled));
        else while (filled.Objects.Count < Size) Grow(filled);
    }

    public override SceneObject? Take()
    {
        if (!IsOpen) Fill();
        var from = Open();
        if (from.TakeRested() is { } waiting) return waiting;

        if (!MayGrow) from.ForgetDestroyed();
        if (!MayGrow && from.Objects.Count >= Size) return from.TakeJustReturned();
        Grow(from);
        return from.TakeRested();
    }

    /// <summary>Takes that many different objects, fewer if the pool runs out.</summary>
    /// <param name="includeActive">Those that are out already count too, and come first.</param>
    public List<SceneObject> Take(int count, bool includeActive = false)
    {
        List<SceneObject> taken = includeActive ? [.. Objects.Where(item => item is { Active: true, IsDestroyed: false }).Take(count)] : [];
        while (taken.Count < count && Take() is { } next) taken.Add(next);
        return taken;
    }

    /// <summary>Destroys all its objects. The next use fills it anew.</summary>
    public void Clean()
    {
        stock?.Destroy(activeToo: true);
        Close();
    }

    protected override void OnCreated()
    {
        // A copy of a filled pool comes with copies of the objects nested in it.
        foreach (var child in Object.Children.Where(IsStray).ToList()) Engine.Objects.DestroyNow(child);

        static bool IsStray(SceneObject child) => child.Get<PooledObject>() is { IsPoolMade: true, Stock: null };
    }

    protected override void OnDestroyed() => Close();

    internal void ForgetDestroyed() => stock?.ForgetDestroyed();

    internal void Close()
    {
        if (stock is null) return;
        PoolRegistry.Leave(this, stock);
        stock = null;
    }

    internal static SceneObject Make(Template from, SceneObject? parent) =>
        Engine.Objects.Build(() => Engine.Objects.Create(from).Inactive(), parent);

    Stock Open()
    {
        if (stock is not null && IsOpen) return stock;
        Close();

        string name = template.Live()?.Name ?? builder?.Name ?? throw new ContentException($"Pool on \"{Object}\": expected a template.");
        holder = NestUnderSelf ? Object : PoolRegistry.HolderOf(name);
        return stock = PoolRegistry.Join(this, holder, ShareWaiting && !NestUnderSelf ? (object?)builder ?? template : null);
    }

    void Grow(Stock into)
    {
        var source = template.IsLive() ? Engine.Template.Of(template) : builder;
        if (source is null) throw new ContentException($"Pool on \"{Object}\": expected its template to outlive it.");
        into.Add(Make(source, NestPooled || NestUnderSelf ? holder : null).GetOrAdd<PooledObject>());
    }

    IEnumerator Prewarm(Stock filling)
    {
        for (int made = 1; stock == filling && filling.Objects.Count < Size; made++)
        {
            Grow(filling);
            if (made % PrewarmedPerFrame == 0) yield return null;
        }
    }
}
