/*
 * Checks rules of look and handling that popups share, not the content of a single one. The first
 * test shows the popups of the container in turn and uses their cross and their ground; the second
 * builds a sample popup from parts and measures whether its pictures stay inside the frame.
 */
namespace Screens.Tests;

public class PopupLookTests : GameTest
{
    [Fact]
    public void Every_cross_closes_its_popup_but_a_click_on_the_ground_of_a_page_does_not()
    {
        foreach (var type in GamePopups.Container.Popups.Keys)
        {
            // Peeks at the loaded asset, so a popup without a cross is skipped before it is ever
            // shown.
            if (Assets.Load(GamePopups.Container.Popups[type]).Peek<GUIPopup>()!.CloseButton is null) continue;
            var popup = Finish(GUIManager.ShowPopup(type))!;
            Play(0.5f);
            // Only popups with a child named Page are held to this; the others may close at a
            // click beside them.
            if (popup.Object.Find("Page") is not null)
            {
                popup.TouchBlocker!.Clicked.Raise();
                Assert.False(popup.IsHidden, $"{type}: whoever clicks beside its content would press what lies beneath.");
            }
            popup.CloseButton!.Clicked.Raise();
            Play(1);
            Assert.True(popup.IsDestroyed, $"{type}: expected its cross to close it; wire it with {nameof(Ui.ClosedBy)}.");
        }
    }

    [Fact]
    public void Rewards_a_grid_and_a_message_fit_one_popup()
    {
        var tables = Manager<SpriteManager>().SpritesContainer;
        var pictures = tables.RewardSprites.Values.Concat(tables.StatusEffectTypeSprites.Values).SelectMany(amounts => amounts)
            .Select(amount => amount.SpriteReference).Distinct().ToList();
        var grid = new GridFillableGroup<GridFillableGroupElement>();
        var popup = Objects.Build(() => Ui.Canvas("Sample", order: 1).Holding(
            Ui.Popup("Reward", Ui.Column(Theme.Margin, Ui.Rewards(), Ui.Cells(grid, columns: 6, new(120), Cell)))));
        var rewards = popup.InChildren<LootContainerView>()!;
        rewards.SetTitle(Texts.Translate("Reward"));
        rewards.SetLootList([new(EarnedReward.Coins, 12_345), new(EarnedReward.Gems, 40), new(EarnedReward.GoldenChest, 1)]);
        grid.FillElements(pictures.Count);
        // Zip pairs cells and pictures by position, which is why the grid is filled to the number
        // of pictures first.
        foreach (var (cell, address) in grid.Elements.Zip(pictures))
            cell.Object.Find("Icon")!.Require<Image>().Sprite = Assets.Load(address);
        Play(0.5f);
        GUIManager.ShowInfoMessage(Texts.Translate("ConfirmPurchase"));
        Play(0.5f);

        using var picture = Picture(Theme.Night.Top);
        picture.Keep("rewards");
        var frame = popup.Find("Frame")!.UiRect;
        // Two opposite corners suffice: if both lie in the frame, so does the whole upright
        // rectangle.
        Assert.All(rewards.AllInChildren<Image>().Concat(grid.AllInChildren<Image>()),
            image => Assert.True(frame.ContainsWorld(image.UiRect.WorldArea.Min) && frame.ContainsWorld(image.UiRect.WorldArea.Max)));

        static SceneObject Cell() =>
            Ui.Card(Theme.Night, Ui.Icon(size: 92)).As(out Button button).With(new GridFillableGroupElement { BackgroundButton = button });
    }
}
