using Game;

namespace Content.Tests;

public sealed class PopupRules : Rules
{
    public void S1_every_popup_and_screen_carries_its_own_type()
    {
        foreach (var (type, address) in GamePopups.Container.Popups)
            if (Assets.Load(address).Peek<GUIPopup>()?.Type != type) Breaches.Add($"{address}: expected a popup of type {type}");
        foreach (var (type, address) in GameScreens.Container.Screens)
            if (Assets.Load(address).Peek<GUIScreen>()?.Type != type) Breaches.Add($"{address}: expected a screen of type {type}");
    }

    public void S1_every_popup_class_of_the_game_has_a_template()
    {
        var built = GamePopups.Container.Popups.Values.Select(address => Assets.Load(address).Peek<GUIPopup>()).ToList();
        Breaches.AddRange(typeof(GUIPopup).Assembly.GetTypes()
            .Where(type => type.IsSubclassOf(typeof(GUIPopup)) && !built.Exists(type.IsInstanceOfType))
            .Select(type => $"{type.Name}: expected a line in {nameof(GamePopups)} that builds it"));
    }
}
