namespace ActionKit;

/// <summary>Lets keys work the button beside it, but only while a touch would arrive there.</summary>
public sealed class ButtonKeys : Script, IHotkeys
{
    /// <summary>Any of them is the finger. The left mouse button counts only when it was pressed on the field.</summary>
    public Key[] Keys = [];

    /// <summary>The click comes with the press instead of after the release.</summary>
    public bool ClicksAtOnce;

    Button button = null!;
    bool isHolding;

    public static ButtonKeys Pause() => new() { Keys = [Key.Escape, Key.P, Key.PadStart], ClicksAtOnce = true };

    protected override int Order => FrameOrder.Input;

    bool IHotkeys.Answers(Key key) => IsRunning && Keys.Contains(key);

    protected override void OnCreated() => button = Require<Button>();
    protected override void OnDeactivated() => LetGo();
    protected override void OnAppFocus(bool focused) => LetGo();

    protected override void OnFrame(float dt)
    {
        bool isDown = false, isFresh = false;
        foreach (var key in Keys)
        {
            if (key == Key.MouseLeft && Touches.IsPointerTaken) continue;
            isDown |= Input.IsDown(key);
            isFresh |= Input.WasPressed(key) && !Focus.Takes(key, button);
        }
        isFresh = isFresh && button.IsReachable && Intent.Accept(button);
        if (!isFresh && !isHolding) return;

        PointerEvent pointer = new(button.TouchPoint);
        if (!button.IsReachable || TextField.IsTyping) LetGo();
        else if (!isHolding)
        {
            isHolding = true;
            button.OnDown(pointer);
            if (ClicksAtOnce) button.OnClick(pointer);
        }
        else if (!isDown)
        {
            LetGo();
            if (!ClicksAtOnce) button.OnClick(pointer);
        }
    }

    void LetGo()
    {
        if (!isHolding) return;
        isHolding = false;
        button.OnUp(new(Input.Pointer));
    }
}
