namespace Screens;

/// <summary>The shop's tabs, in their order.</summary>
public enum ShopTab { Offers, Daily, Chests, Currencies, Savings }

/// <summary>The page of one tab. Its blocks are made when it is first shown, so that the shop opens quickly.</summary>
public sealed class ShopSection : Script
{
    /// <summary>Content lower than this is nothing but its gaps.</summary>
    const float EmptyHeight = 160;

    public Template[] Blocks = [];
    public SceneObject BlockRoot = null!, EmptyNote = null!;
    public ScrollView Scroll = null!;

    protected override void OnCreated()
    {
        foreach (var block in Blocks) Objects.Create(block, BlockRoot);
    }

    protected override void OnActivated() => Scroll.VerticalPosition = 1;

    protected override void OnLateFrame(float dt) => EmptyNote.Active = Scroll.Content!.Height < EmptyHeight;
}
