using System.Diagnostics.CodeAnalysis;

namespace Screens;

/// <summary>One line of the overlay of stats. Without a living robot its text stays as it is.</summary>
public abstract class PlayerStatValue : Component
{
    internal SceneObject StatRoot = null!;
    internal Label ValueText = null!;

    float lastValue = -1;

    public void SetActiveRoot(bool active) => StatRoot.Active = active;
    public void SetValueText(string text) => ValueText.Text = text;

    public abstract void UpdateValue();

    protected static bool TryGetPlayerCharacter([NotNullWhen(true)] out Character? robot)
    {
        robot = LevelManager.Player;
        return robot is { IsDead: false };
    }

    protected static IEnumerable<Weapon> WeaponsOf(Character robot) =>
        robot.AbilitiesOf<WeaponHandler>().Select(handler => handler.CurrentWeapon).OfType<Weapon>();

    /// <summary>No value shows as nothing; one that has hardly changed keeps its text.</summary>
    protected void ShowIfChanged(float? value, string format, float scale = 1)
    {
        if (value is { } known && Maths.Approx(known, lastValue)) return;
        lastValue = value ?? -1;
        SetValueText((value * scale)?.ToString(format, Decimals.Format) ?? "");
    }
}

/// <summary>The stats that are written only when they change.</summary>
public static class CharacterStatValue
{
    /// <summary>What the robot's strongest weapon does.</summary>
    public sealed class DamageStat : PlayerStatValue
    {
        const float ShownScale = 10;

        public override void UpdateValue()
        {
            if (TryGetPlayerCharacter(out var robot))
                ShowIfChanged(WeaponsOf(robot).Max(weapon => (float?)weapon.Damage), "F1", ShownScale);
        }
    }

    public sealed class SpeedStat : PlayerStatValue
    {
        public override void UpdateValue()
        {
            if (TryGetPlayerCharacter(out var robot)) ShowIfChanged(robot.Ability<MovementAbility>()?.MoveSpeed, "F2");
        }
    }
}

/// <summary>The seconds between two shots of the robot's fastest weapon.</summary>
public sealed class FireRateStat : PlayerStatValue
{
    public override void UpdateValue()
    {
        if (TryGetPlayerCharacter(out var robot))
            SetValueText(WeaponsOf(robot).Min(weapon => (float?)weapon.TimeBetweenUses)?.ToString("F3", Decimals.Format) ?? "");
    }
}
