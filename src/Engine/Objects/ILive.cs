using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// <summary>Can be destroyed while others still refer to it; such a reference is not null.</summary>
public interface ILive
{
    bool IsDestroyed { get; }
}

public static class Liveness
{
    /// <summary>Neither null nor destroyed.</summary>
    public static bool IsLive([NotNullWhen(true)] this ILive? thing) => thing is { IsDestroyed: false };

    /// <summary>The thing itself, or null when it is destroyed: <c>target.Live()?.Hit()</c>.</summary>
    public static T? Live<T>(this T? thing) where T : class, ILive => thing.IsLive() ? thing : null;
}
