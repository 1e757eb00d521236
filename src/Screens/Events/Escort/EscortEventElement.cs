using static Game.PlayerProfile;
using static Game.ServiceLocator;

namespace Screens;

/// <summary>The card of the escort: how far the player has come, and how many attempts are there.</summary>
public sealed class EscortEventElement : EventElement
{
    /// <summary>What a player for whom the event is still closed would not understand.</summary>
    public SceneObject[] WhileOpen = [];

    public Label StageText = null!;
    public Button SelectButton = null!;
    public Slider AttemptsSlider = null!;

    /// <summary>Shown while no more attempts fit in, and in its place their number.</summary>
    public SceneObject AttemptsText = null!;

    /// <inheritdoc cref="AttemptsText"/>
    public Label AttemptsCount = null!;

    public NewItemsIndicator NewItemsIndicator = null!;

    static EscortModeProgressionModelController Progression => GetModelController<EscortModeProgressionModelController>();

    public override void SetData(EventData data)
    {
        base.SetData(data);
        foreach (var part in WhileOpen) part.Active = data.UnlockCondition.IsAvailable;
        StageText.Text = Texts.Format("ui.stageWithNumber", Progression.DataCount);
    }

    public void OnSelectButtonClicked() => Navigation.Open(PopupType.EscortEventPopup);

    protected override void OnActivated()
    {
        var progression = Progression;
        progression.UpdateAttempts();
        Listen<Action>(Refresh, h => progression.OnAttemptsCountChanged += h, h => progression.OnAttemptsCountChanged -= h);
        Refresh();
    }

    void Refresh()
    {
        var escort = GetManager<EscortModeManager>();
        var (left, most) = (Progression.RemainingAttempts, escort.MaxAttemptsCount);
        AttemptsSlider.Value = (float)left / most;
        AttemptsText.Active = left == most;
        AttemptsCount.Text = left == most ? "" : $"{left}/{most}";
        NewItemsIndicator.SetText(escort.HasNewMission);
    }
}
