namespace Game;

/// <summary>Leads an indicator over the ground while its button is dragged, and performs where that stands at the release.</summary>
public abstract class AimedPerformer : IAbilityPerformer
{
    public IAbilityIndicator Indicator = new EmptyIndicator();

    bool isIndicatorActive;

    /// <summary>Units on the ground for a full drag.</summary>
    protected abstract float Reach { get; }

    public abstract void Initialize();
    public virtual void Destroy() { }
    public virtual void Apply(List<IAbilityPerformerModule> modules) { }
    public abstract void QuickPerform();

    public void OnStart()
    {
        HideIndicator();
        Indicator.OnStart();
    }

    public void Update(Vector2 direction)
    {
        if (!isIndicatorActive) Indicator.Show();
        isIndicatorActive = true;
        Indicator.Update(direction * Reach);
    }

    public void Perform()
    {
        PerformAt(Indicator.Position);
        HideIndicator();
    }

    public void Cancel() => HideIndicator();

    protected abstract void PerformAt(Vector3 point);

    protected void HideIndicator()
    {
        isIndicatorActive = false;
        Indicator.Hide();
    }
}
