using static Game.SaneValues;

namespace Game;

/// <summary>A record of a battle's save. It knows itself whether a battle can go on from it.</summary>
public interface ISavedState
{
    /// <summary>Such as "expected a living robot."; none if all is well.</summary>
    string? FindFault();

    /// <summary>Asked in the lobby: the owner reads the text much later, when the battle can no longer be called off.</summary>
    static string? FaultIn<T>(string? json) where T : class, ISavedState, new() =>
        ReadOrNone<T>(json) is { } state ? state.FindFault() : $"expected a readable {typeof(T)}.";

    /// <summary>For what earlier battles did not save.</summary>
    static string? FaultInOptional<T>(string? json) where T : class, ISavedState, new() =>
        string.IsNullOrEmpty(json) ? null : FaultIn<T>(json);

    static string? FaultAmong<T>(IEnumerable<T> states) where T : ISavedState =>
        states.Select(static state => state.FindFault()).FirstOrDefault(fault => fault is not null);
}
