namespace Screens;

/// <summary>The shop's tabs, in their order.</summary>
public enum ShopTab { Offers, Daily, Chests, Currencies, Savings }

/// <summary>The page of one tab: a list of blocks, each as wide as the tab (1032 in a tall window, at least 2120 in a wide one).</summary>
public sealed class ShopSection : Script
{
    /// <summary>Content lower than this is nothing but its gaps.</summary>
    const float EmptyHeight = 160;

    Template[] blocks = [];
    SceneObject blockRoot = null!, emptyNote = null!;
    ScrollView scroll = null!;

    /// <param name="blocks">Made when the tab is first shown, so that the shop opens quickly. A block may switch itself off.</param>
    /// <param name="blockRoot">Takes the blocks in place of the list itself.</param>
    public static SceneObject Build(Func<SceneObject>[] blocks, SceneObject[] standing, SceneObject? blockRoot = null)
    {
        var section = new ShopSection { blocks = [.. blocks.Select(build => new Template(build))] };
        var list = Ui.List(Theme.Gap, standing).Stretched().As(out section.scroll);
        var rows = list.Children[0].Padded(new Padding(0, 0, Theme.Gap / 2, Theme.Gap / 2));
        section.blockRoot = blockRoot ?? rows;
        section.emptyNote = Ui.Column(Ui.Icon("icons/shop", 280), Ui.Paragraph("shop.empty", Theme.LabelText).Wide(800))
            .Pinned(Alignment.Centre).Inactive();
        return Ui.Box("Section").Holding(list, section.emptyNote).With(section);
    }

    /// <summary>The title of a block of wares, and what all of them cost.</summary>
    public static SceneObject PricedHeading(string term, string priceTerm) => Heading(term, Ui.Text(priceTerm, Theme.BodyText));

    /// <summary>The title of a block, between two rules.</summary>
    /// <param name="beside">Stands right of the title: a countdown, a hint.</param>
    public static SceneObject Heading(string term, params SceneObject[] beside)
    {
        const float Height = 72;
        return Ui.Row([Rule(), Ui.Title(term, Theme.ButtonText), .. beside, Rule()]).Named("Heading").High(Height).Filling();

        static SceneObject Rule() =>
            Ui.Image(Plates.Rounded(Theme.Border / 2)).Tinted(Theme.Slate.Top).Sized(0, Theme.Border).Flexible();
    }

    protected override void OnCreated()
    {
        foreach (var block in blocks) Objects.Create(block, blockRoot);
    }

    protected override void OnActivated() => scroll.VerticalPosition = 1;

    protected override void OnLateFrame(float dt) => emptyNote.Active = scroll.Content!.Height < EmptyHeight;
}
