namespace Game;

/// <summary>Names a control's key on the label beside it, for whichever device the player used last.</summary>
public sealed class KeyHint : Script
{
    public string Board = "", Pad = "";

    bool showsPad;

    protected override void OnFrame(float dt)
    {
        bool usesPad = Input.LeftStick != Vector2.Zero || Input.RightStick != Vector2.Zero;
        bool usesBoard = Input.PointerStep != Vector2.Zero || Input.IsDown(Key.W);
        if (usesPad == usesBoard || usesPad == showsPad) return;
        showsPad = usesPad;
        Require<Label>().Text = usesPad ? Pad : Board;
    }
}
