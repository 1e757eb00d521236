using static Game.ServiceLocator;

namespace Screens;

/// <summary>The card of the escort: how far the player has come, and how many attempts are there.</summary>
public sealed class EscortEventElement : EventElement
{
    /// <summary>What a player for whom the event is still closed would not understand.</summary>
    SceneObject[] whileOpen = [];

    Label stageText = null!;

    /// <summary>Their number, or that no more attempts fit in.</summary>
    Label attemptsText = null!;

    Slider attemptsSlider = null!;

    static EscortModeProgressionModelController Progression => EscortModeManager.Progression;

    /// <summary>A new mission can be tried, or the escort pass has a gift.</summary>
    internal static bool HasNews
    {
        get
        {
            Progression.UpdateAttempts();
            return GetManager<EscortModeManager>().HasNewMission || EscortPassPopup.HasGift;
        }
    }

    public static SceneObject Build()
    {
        const float BarHeight = 36;
        var card = new EscortEventElement();
        card.whileOpen =
        [
            Ui.Label().Tinted(Theme.Gold).Sized(540, 56).Pinned(Alignment.Centre, y: -186).As(out card.stageText),
            Ui.Label(size: Theme.BodyText + 2).Sized(540, 48).Pinned(Alignment.Centre, y: -244).As(out card.attemptsText),
            Ui.Bar(Theme.Blue, value: 0, BarHeight).Wide(420).Pinned(Alignment.Centre, y: -294).As(out card.attemptsSlider),
            Ui.Button("escort.missions", Theme.Yellow).Sized(500, 150).Pinned(Alignment.Centre, y: -440)
                .Calls<EscortEventElement>(it => it.OnSelectButtonClicked())
                .MarkedWhile(static () => HasNews).With(new Beckon()),
        ];
        return card.Card("escort", "cargo", EscortEventPopup.Canyon, card.whileOpen);
    }

    protected override void OnActivated()
    {
        var progression = Progression;
        progression.UpdateAttempts();
        Listen(progression.OnAttemptsCountChanged, Refresh);
        Refresh();
    }

    public override void SetData(EventData data)
    {
        base.SetData(data);
        foreach (var part in whileOpen) part.Active = data.UnlockCondition.IsAvailable;
        stageText.Text = Texts.Format("ui.stageWithNumber", Progression.DataCount);
        Refresh();
    }

    void Refresh()
    {
        var (left, most) = (Progression.RemainingAttempts, GetManager<EscortModeManager>().MaxAttemptsCount);
        attemptsSlider.Value = (float)left / most;
        attemptsText.Text = left == most ? Texts.Translate("escort.full") : $"{left}/{most}";
    }

    void OnSelectButtonClicked() => GUIManager.ShowPopupOnce(PopupType.EscortEventPopup);
}
