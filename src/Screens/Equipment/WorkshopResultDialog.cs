/*
 * Builds the popup that presents the result of a merge or of the forge. Merged and Forged differ
 * only in the arguments they give to Build, which lays out the item on one side and its gains on
 * the other. The texts and the item stay unfilled here: Build puts the elements into an
 * EquipmentMergePopup, whose Initialize fills them once the result is known.
 */
namespace Screens;

/// <summary>The item that a merge or the forge has made, in a wheel of light, and what it gives.</summary>
static class WorkshopResultDialog
{
    const float ShowcaseHeight = 420, ItemScale = 1.35f, WideWidth = 1560;

    public static SceneObject Merged() => Build(PopupType.EquipmentMerge, "gear.merge.done", Theme.Purple, compares: true);
    public static SceneObject Forged() => Build(PopupType.EquipmentForgePopup, "gear.forge.done", Theme.Orange, compares: false);

    /// <param name="compares">Shows what the item gave before, over what it gives now.</param>
    static SceneObject Build(PopupType type, string titleTerm, Swatch swatch, bool compares)
    {
        // Both are made for the forge too, so the script's fields are set in either case.
        var (before, after) = (ItemDialog.Description(), ItemDialog.Description());
        var script = new EquipmentMergePopup { OldDescription = before, NewDescription = after };

        var item = ItemDialog.Item().As(out script.Element).With(new Arrival { FromScale = 0.1f, Seconds = 0.5f });
        // The mask keeps the light within the well, inset by Theme.Lift. The item lies outside the
        // mask and so is not cut off.
        var showcase = Ui.Image(Plates.Well(Theme.Radius)).High(ShowcaseHeight).Filling().Holding(
            Ui.Box().Stretched(Theme.Lift).With(new Mask()).Holding(RewardDialogs.Light(swatch.Top)),
            Ui.Box().Scaled(ItemScale).Holding(item));
        var presentation = Ui.Column(Theme.Gap / 2,
            showcase,
            Ui.Label(size: Theme.ButtonText).Filling().As(out after.NameText),
            ItemDialog.Rarity(after, out script.RarityText));

        var earlier = Ui.Column(Theme.Gap / 2,
            ItemDialog.Gains(before).With(new UiGroup { Alpha = 0.6f }),
            Ui.Icon("gear/arrow", 64).Tinted(Theme.Good).Turned(0, 0, 180)).Filling().With(before);
        // The forge has no single earlier item to compare with, so this column stays hidden there.
        earlier.Active = compares;
        var gains = Ui.Column(Theme.Gap / 2, earlier, ItemDialog.Gains(after), ItemDialog.SetLine(after));

        var content = Ui.Column(
            Ui.Halves(presentation.Wide(0).Filling(), gains).Filling(),
            Ui.Button("collected.ok", Theme.Green).Named("Continue").As(out Button onward)
                .Calls<EquipmentMergePopup>(it => it.OnContinuePressed()));
        return Ui.Popup(type, titleTerm, content.With(after).Sounded("sounds/level-up"), script, swatch)
            .Widening(WideWidth).Focusing(onward);
    }
}
