namespace Screens;

/// <summary>A switch with a countdown that shows while it is on.</summary>
public sealed class UIConditionalTimer : Component
{
    public TwoStateActiveElement ToggleButton = null!;
    public Label TimerText = null!;
    public SceneObject? TimerIcon;
    [Term(placeholders: 1)] public string TimerKey = "";

    public event Action? OnToggle;

    public void UpdateState(bool isActive)
    {
        TimerText.Object.Active = isActive;
        TimerIcon?.Active = isActive;
        ToggleButton.SetActive(isActive);
    }

    public void UpdateTimer(int time) => TimerText.Text = Texts.Format(TimerKey, time);

    public void OnToggleButton() => OnToggle?.Invoke();
}
