/*
 * Checks popups, screens and the components of templates by loading them and looking at what they
 * hold. The first test compares the type under which an address is registered with the type its
 * component carries. The second uses reflection to find fields that are declared non-nullable and
 * are still null. Both write to Breaches directly, as there is no table row to quote.
 */
using System.Reflection;
using Game;

namespace Content.Tests;

public sealed class PopupRules : Rules
{
    /// <summary>Widgets that a script finds by itself when it wakes.</summary>
    static readonly string[] FoundLater = ["LowHealthBar.bar", "JoyStickOnBoarding.joystick"];

    public void Every_popup_and_screen_carries_its_own_type()
    {
        // Without a GUIPopup the type reads as null and differs from any registered one, so a
        // missing component is reported like a wrong type.
        foreach (var (type, address) in GamePopups.Container.Popups)
            if (Assets.Load(address).Peek<GUIPopup>()?.Type != type) Breaches.Add($"{address}: expected a popup of type {type}");
        foreach (var (type, address) in GameScreens.Container.Screens)
            if (Assets.Load(address).Peek<GUIScreen>()?.Type != type) Breaches.Add($"{address}: expected a screen of type {type}");
    }

    public void Every_script_is_given_every_part_that_it_needs()
    {
        var nullability = new NullabilityInfoContext();
        // Public fields are all checked. Others count only if IsWidget accepts them, so an entry
        // in FoundLater has no effect on a public field.
        Breaches.AddRange(
            from part in TemplateWalk.Components()
            from field in part.Component.GetType().GetFields(BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance)
            where field.IsPublic || IsWidget(field)
            where field.GetValue(part.Component) is null && nullability.Create(field).ReadState == NullabilityState.NotNull
            select $"{part.Where}: expected its builder to set {field.Name}");
    }

    /// <summary>Whatever else a screen keeps to itself may come when it is shown.</summary>
    static bool IsWidget(FieldInfo field) => field.DeclaringType is { } script && script.Assembly == typeof(GamePopups).Assembly
        && (field.FieldType == typeof(SceneObject) || field.FieldType.IsSubclassOf(typeof(Component)))
        && field.FieldType.Assembly != script.Assembly && !FoundLater.Contains($"{script.Name}.{field.Name}");
}
