namespace Screens.Tests;

/// <summary>One press is heard once. That no button is silent, the samples' own tests see.</summary>
public sealed class PressSoundTests : GameTest
{
    const float Glance = 0.5f;

    readonly Ears ears = new();

    public PressSoundTests()
    {
        RestartGame(change: options => options with { Audio = ears });
        Play(Glance);
    }

    /// <summary>Only a paid chest can be opened, and it has neither.</summary>
    [Fact]
    public void Cross_and_dimmer_of_every_popup_click_once() =>
        Assert.All(GamePopups.Container.Popups.Keys.Where(type => type != PopupType.ChestLootPopup), type =>
    {
        Click(popup => popup.CloseButton);
        Click(popup => popup.TouchBlockerCanClose ? popup.TouchBlocker : null);

        void Click(Func<GUIPopup, Button?> closer)
        {
            var popup = Finish(GUIManager.ShowPopup(type))!;
            Play(Glance);
            if (closer(popup) is { Reacts: true } button) Assert.Equal(1, CountClicks(button));
            RemovePopups();
        }
    });

    [Fact]
    public void Every_button_of_the_lobby_clicks_once_or_refuses()
    {
        Assert.NotEmpty(Buttons());
        Assert.All(Enumerable.Range(0, Buttons().Count), index =>
        {
            Assert.Equal(1, CountClicks(Buttons()[index]));
            RemovePopups();
            Manager<ApplicationManager>().CurrentGameState = GameState.Lobby;
            Play(Glance);
        });

        // Some lead to another screen, and the lobby is built anew at the return.
        static List<Button> Buttons() => Objects.First<LobbyScreen>()!.AllInChildren<Button>().FindAll(Inspection.IsOffered);
    }

    int CountClicks(Button button)
    {
        ears.Heard.Clear();
        button.Clicked.Raise();
        Play(Glance);
        return ears.Heard.Count(sound => sound is Ui.ClickSound or "sounds/denied");
    }
}
