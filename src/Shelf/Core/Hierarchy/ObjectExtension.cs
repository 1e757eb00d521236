using System.Diagnostics.CodeAnalysis;

namespace Game;

/// <summary>The test for a thing that is gone.</summary>
public static class ObjectExtension
{
    /// <summary>Null or destroyed.</summary>
    public static bool IsNull([NotNullWhen(false)] this ILive? thing) => !thing.IsLive();
}

/// <summary>The test for a missing reference, which a destroyed object is not.</summary>
public static class ObjectExtensions
{
    /// <summary>No extension: the meaning of <c>thing.IsNull()</c> would then hang on the type of the variable.</summary>
    public static bool IsNull([NotNullWhen(false)] object? reference) => reference is null;
}
