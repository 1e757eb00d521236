namespace ActionKit;

/// <summary>Code that survives a copy. It must reach everything through its argument: whatever it captures is the original's.</summary>
[Shared]
public sealed record Callback<T>(Action<T> Run);
