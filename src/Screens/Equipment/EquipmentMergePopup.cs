/*
 * Shows the outcome of a merge or a forging in one popup with two variants. Merged and Forged both
 * go through Build, which differs only in type, title, colour and whether the earlier gains are
 * visible. Build lays out the parts that the two descriptions later write into, so Initialize can
 * run only on a popup that has been built.
 */
namespace Screens;

/// <summary>Presents the item that a merge or the forge has made, in a wheel of light, and what it gives.</summary>
public sealed class EquipmentMergePopup : GUIPopup, IFilledByOpener
{
    /// <summary>Seconds that it takes to leave.</summary>
    const float HideDelay = 0.1f;

    const float ShowcaseHeight = 420, ItemScale = 1.35f, WideWidth = 1560, OldAlpha = 0.6f;

    internal EquippedEquipmentElement Element = null!;
    /// <summary>
    /// Each lays out its own labels in Build and fills them in Initialize; the old one lays out
    /// only its gains.
    /// </summary>
    internal readonly DescriptionOfAbilityElement OldDescription = new(), NewDescription = new();

    public static SceneObject Merged() => Build(PopupType.EquipmentMergePopup, "gear.merge.done", Theme.Purple, compares: true);
    public static SceneObject Forged() => Build(PopupType.EquipmentForgePopup, "gear.forge.done", Theme.Orange, compares: false);

    /// <param name="mergedId">None from the forge, whose result has no single forerunner.</param>
    public void Initialize(string? mergedId, string resultId)
    {
        var equipment = ServiceLocator.GetManager<EquipmentManager>();
        var result = equipment.GetEquipmentById(resultId);
        Element.Initialize(result, LifeToken);
        NewDescription.InitializeDescriptionOfAbilityElement(result, onlyStats: false);
        // After forging there is no earlier item, and the block for it is inactive, so the old
        // description is left unfilled.
        if (string.IsNullOrEmpty(mergedId)) return;
        // Only stats are asked for, since the name and rarity on show are those of the result.
        OldDescription.InitializeDescriptionOfAbilityElement(equipment.GetEquipmentById(mergedId), onlyStats: true);
    }

    internal void OnContinuePressed() => Hide(HideDelay);

    /// <param name="compares">Shows what the item gave before, over what it gives now.</param>
    static SceneObject Build(PopupType type, string titleTerm, Swatch swatch, bool compares)
    {
        var popup = new EquipmentMergePopup();
        var (before, after) = (popup.OldDescription, popup.NewDescription);

        // Arrival sits on the item itself, while ItemScale is on the box around it, so the entry
        // animation does not overwrite the enlargement.
        var item = EquippedEquipmentElement.Showpiece().As(out popup.Element).With(new Arrival { FromScale = 0.1f, Seconds = 0.5f });
        var showcase = Ui.Image(Plates.Well(Theme.Radius)).High(ShowcaseHeight).Filling().Holding(
            Ui.Box().Stretched(Theme.Lift).With(new Mask()).Holding(TurningRays.Build(swatch.Top)),
            Ui.Box().Scaled(ItemScale).Holding(item));
        var presentation = Ui.Column(Theme.Gap / 2, showcase, after.Name(), after.Rarity());

        var earlier = Ui.Column(Theme.Gap / 2,
            before.Gains().With(new UiGroup { Alpha = OldAlpha }),
            Ui.Icon("gear/arrow", 64).Tinted(Theme.Good).Turned(0, 0, 180)).Filling().With(before);
        // The block is built for both variants and merely switched off for the forge, so
        // OldDescription has its views either way.
        earlier.Active = compares;
        var gains = Ui.Column(Theme.Gap / 2, earlier, after.Gains(), after.SetLine());

        var content = Ui.Column(
            Ui.Halves(presentation.Wide(0).Filling(), gains).Filling(),
            Ui.Button("collected.ok", Theme.Green).Named("Continue").As(out Button onward)
                .Calls<EquipmentMergePopup>(it => it.OnContinuePressed()));
        return Ui.Popup(type, titleTerm, content.With(after).Sounded("sounds/level-up"), popup, swatch)
            .Widening(WideWidth).Focusing(onward);
    }
}
