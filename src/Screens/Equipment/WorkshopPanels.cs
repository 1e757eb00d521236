/*
 * Assembles the merge and forge panels around a handler that the caller passes in. Merge and Forge
 * each supply a view, a Look and a sign for the centre, and Panel lays these out in the same way
 * for both. Panel and Ring also hand the button and the slot holders to the view, whose logic
 * works on them afterwards, so a control that is not handed over would stay without function.
 */
namespace Screens;

/// <summary>The merge and the forge, which take the robot's place: a ring of three slots, and beside it what it is for.</summary>
static class WorkshopPanels
{
    const float RingRadius = 236, RingX = -188, RingY = -44, SlotSize = 156, CentreSize = 196, SideWidth = 360;

    static readonly Swatch Violet = new(0x54409A, 0x2B2358), Ember = new(0x7A3E38, 0x36222E);

    /// <param name="Term">Has a hint and a button's caption under it.</param>
    sealed record Look(InfoType Info, string Title, string Term, AssetRef<Sprite> Icon, Swatch Plate, Swatch Accent);

    /// <summary>
    /// The sign is what the centre shows while no item stands there.
    /// </summary>
    public static SceneObject Merge(MergeHandler handler) => Panel(handler, new MergeView { WorkSound = "sounds/gear-merge" },
        new(InfoType.Merge, "merge", "gear.merge", "gear/merge", Violet, Theme.Purple), Ui.Icon("gear/arrow", 110))
        .Named("MergePanel");

    public static SceneObject Forge(ForgeHandler handler) => Panel(handler, new ForgeView { WorkSound = "sounds/gear-forge" },
        new(InfoType.Forge, "ui.equipment.reforge.title", "gear.forge", "gear/forge", Ember, Theme.Orange), Ui.Icon("gear/unknown", 130))
        .Named("ForgePanel");

    /// <summary>
    /// Returns the outer box that carries the handler, not the panel itself.
    /// </summary>
    static SceneObject Panel(MergeHandler handler, MergeView view, Look look, SceneObject centreSign)
    {
        view.PlaceSound = "sounds/gear-place";
        handler.MergeView = view;

        // The caption's term comes from the Look: "gear.merge" gives "gear.merge.do" here and
        // "gear.merge.hint" for the paragraph below.
        var button = Ui.Button($"{look.Term}.do", Theme.Green).Sized(SideWidth, 124)
            .As(out view.MergeButton).Having(out Image face, "Face");
        // The face that the button was built with becomes its active sprite, so only the inactive
        // one, in slate, has to be made.
        view.MergeTwoStateSpriteBackground = button.Add(
            new TwoStateSpriteImage { Image = face, ActiveSprite = face.Sprite, InactiveSprite = Plates.Face(Theme.Slate, Theme.Radius) });
        var side = Ui.Column(Theme.Gap / 2,
            Ui.Icon(look.Icon, 168),
            Ui.Title(look.Title, 58).Filling(),
            Ui.Paragraph($"{look.Term}.hint", Theme.SmallText + 2).High(230).Filling(),
            button);

        var panel = Ui.Panel(look.Plate).Stretched(Theme.Gap / 2, Theme.Gap / 2, 0, 0).With(view);
        panel.With(new Arrival { FromScale = 0.92f }).Holding(
            Ring(view, look.Accent, centreSign).Pinned(Alignment.Centre, RingX, RingY),
            side.Wide(SideWidth).Anchored(Alignment.BottomRight, -Theme.Margin + Theme.Lift, Theme.Margin + Theme.Gap),
            Ui.InfoButton(look.Info, look.Icon, 80).Anchored(Alignment.TopLeft, Theme.Gap, -Theme.Gap),
            Ui.IconButton("icons/close", Theme.Red, 80).Named("ClosePanel").Anchored(Alignment.TopRight, -Theme.Gap, -Theme.Gap)
                .Calls<MergeHandler>(it => it.Hide()));
        // Only the panel starts inactive. The handler sits on the box around it and so is not
        // switched off with the panel.
        return Ui.Box().Stretched().Holding(panel.Inactive()).With(handler);
    }

    /// <summary>
    /// Lies centred on its own box, which the caller then shifts by RingX and RingY to leave room
    /// for the side column.
    /// </summary>
    static SceneObject Ring(MergeView view, Swatch accent, SceneObject centreSign)
    {
        var ring = Ui.Box("Ring").Holding(
            Ui.Image(Lights.Glow).Tinted(accent.Top.WithAlpha(0.8f)).Sized(2.6f * RingRadius),
            Ui.Image(Plates.Outline(RingRadius)).Tinted(accent.Top).Sized(2 * RingRadius),
            EquipmentCells.Holder(CentreSize, centreSign.Tinted(accent.Top)).Named("Centre").As(out view.CenterpieceElement));
        for (int i = 0; i < MergeView.RequiredAmount; i++)
        {
            // Steps of a third of a turn, with sine as x: 0 degrees is the top, 120 the lower
            // right and 240 the lower left.
            var (x, y) = MathF.SinCos(MathF.Tau * i / MergeView.RequiredAmount);
            var slot = EquipmentCells.Holder(SlotSize, Ui.Icon("icons/plus", 64).Tinted(Colour.White.WithAlpha(0.3f)));
            ring.Holding(slot.Named($"RingSlot{i}").Pinned(Alignment.Centre, x * RingRadius, y * RingRadius));
            // The order of adding is the slot number, so it has to follow the order around the
            // ring.
            view.MergeElements.Add(slot.Require<CircularHolder>());
        }
        return ring;
    }
}
