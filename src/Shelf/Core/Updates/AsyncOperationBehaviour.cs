namespace Game;

/// <summary>A script without behaviour, on which others can run routines.</summary>
public sealed class AsyncOperationBehaviour : Script;
