namespace Game;

/// <summary>For whoever publishes a timeline: the settings of a camera's record as text, and back.</summary>
public static class ActionDataExtension
{
    public static string ToJsonAction(this IConcreteActionData data) => CompactJson.Write(data);

    public static IConcreteActionData ToAction(this ActionData record) => record.Action;
}

/// <summary>The same for loot.</summary>
public static class SpawnLootDataExtension
{
    public static string ToJsonLootData(this ILootData data) => CompactJson.Write(data);

    public static ILootData ToLootData(this SpawnLootData window) => window.Loot;
}
