/*
 * Checks short notices: the gem shortage signals the shop's light once, advertisement notices
 * close while game time is stopped, and the equipment splash shows exactly the items of the latest
 * win.
 */
namespace Screens.Tests;

public class NoticeTests : GameTest
{
    [Fact]
    public void The_lack_of_gems_brings_back_the_shops_light_once()
    {
        int brightened = 0;
        Play(0.5f);
        NotEnoughGemsPopup.IncreaseLight.Add(Count);
        Till.TryPay(Price.Gems(1000));
        Play(0.5f);
        Press("Ok");
        Objects.First<NotEnoughGemsPopup>()!.OnBackButtonClicked();
        // The event is static and would keep calling this test's handler later if it were not
        // removed.
        NotEnoughGemsPopup.IncreaseLight.Remove(Count);

        Assert.Equal(1, brightened);

        void Count() => brightened++;
    }

    [Theory]
    [InlineData(PopupType.ErrorNetworkPopup)]
    [InlineData(PopupType.NoAdvertisingPopup)]
    public void A_notice_of_an_advertisement_leaves_while_time_stands(PopupType type)
    {
        var popup = Finish(GUIPopupManager.Instance!.ShowPopup(type))!;
        Play(0.5f);
        // Time stops only after the popup has had half a second to appear, so just its leaving has
        // to work at scale zero.
        Clock.Scale = 0;
        Press("Ok");
        Play(0.5f);
        Assert.True(popup.IsDestroyed);
    }

    [Fact]
    public void The_splash_shows_a_cell_for_each_item_of_the_latest_win_until_it_is_dismissed()
    {
        var splash = Objects.Build(() => Ui.Canvas("Lottery", GuiLayers.PopupOrder).Holding(EquipSplash.Build()))
            .InChildren<EquipSplash>()!;
        // The second win is smaller than the first, so a cell left over from the first would break
        // the comparison.
        string[][] wins = [["flamethrower", "flamethrower++"], ["flamethrower+"]];
        foreach (var win in wins)
        {
            splash.Initialize([.. win.Select(Manager<EquipmentManager>().GetEquipmentById)], CancellationToken.None);
            Play(0.5f);
            using var picture = Picture(Theme.Night.Top);
            picture.Keep($"equipment-won-{win.Length}");
            Assert.Equal(win, splash.AllInChildren<EquippedEquipmentElement>().Select(cell => cell.Id));

            Press("collected.ok");
            Step();
            Assert.Empty(splash.AllInChildren<Image>());
        }
    }
}
