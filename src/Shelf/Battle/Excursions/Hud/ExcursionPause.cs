namespace Screens;

/// <summary>The pause of a battle that belongs to no land. It has no waves and no cards to report.</summary>
public sealed class ExcursionPause : PauseMenu
{
    Excursion excursion = null!;

    public static SceneObject Build(Excursion excursion) =>
        Popup(Ways(out var resume, out _), new ExcursionPause { excursion = excursion }, resume);

    protected override void GiveUp() => excursion.Leave();
}
