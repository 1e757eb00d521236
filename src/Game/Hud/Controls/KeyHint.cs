namespace Game;

/// <summary>Names a control's key on the label beside it, for whichever device the player used last.</summary>
public sealed class KeyHint : Script
{
    static readonly Key[] WalkingKeys = [Key.W, Key.A, Key.S, Key.D, Key.Up, Key.Left, Key.Down, Key.Right];

    public string Board = "", Pad = "";

    bool showsPad;

    protected override void OnFrame(float dt)
    {
        bool usesPad = Input.LeftStick != Vector2.Zero || Input.RightStick != Vector2.Zero;
        bool usesBoard = Input.PointerStep != Vector2.Zero || Array.Exists(WalkingKeys, Input.IsDown);
        if (usesPad == usesBoard || usesPad == showsPad) return;
        showsPad = usesPad;
        Require<Label>().Text = usesPad ? Pad : Board;
    }
}
