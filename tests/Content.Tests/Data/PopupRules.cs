using System.Reflection;
using Game;

namespace Content.Tests;

public sealed class PopupRules : Rules
{
    public void Every_popup_and_screen_carries_its_own_type()
    {
        foreach (var (type, address) in GamePopups.Container.Popups)
            if (Assets.Load(address).Peek<GUIPopup>()?.Type != type) Breaches.Add($"{address}: expected a popup of type {type}");
        foreach (var (type, address) in GameScreens.Container.Screens)
            if (Assets.Load(address).Peek<GUIScreen>()?.Type != type) Breaches.Add($"{address}: expected a screen of type {type}");
    }

    public void Every_script_is_given_every_part_that_it_needs()
    {
        var nullability = new NullabilityInfoContext();
        Breaches.AddRange(
            from part in TemplateWalk.Components()
            from field in part.Component.GetType().GetFields(BindingFlags.Public | BindingFlags.Instance)
            where field.GetValue(part.Component) is null && nullability.Create(field).ReadState == NullabilityState.NotNull
            select $"{part.Where}: expected its builder to set {field.Name}");
    }
}
