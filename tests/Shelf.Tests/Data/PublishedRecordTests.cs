namespace Shelf.Tests;

/// <summary>A published timeline says the same as the authored one that it was written from.</summary>
public class PublishedRecordTests
{
    [Fact]
    public void Settings_that_were_written_as_text_come_back()
    {
        var camera = new ActionData { Type = CameraActionType.Zoom, DataJson = new ZoomData { EndFovValue = 50 }.ToJsonAction() };
        var chest = new SpawnLootData { LootDataJson = new ChestLootData { OverrideDrop = true, PossibleDrops = [new(PickableItemType.Gem, 40)] }.ToJsonLootData() };

        Assert.Equal(50, Assert.IsType<ZoomData>(camera.ToAction()).EndFovValue);
        Assert.Equal([new(PickableItemType.Gem, 40)], Assert.IsType<ChestLootData>(chest.ToLootData()).PossibleDrops);
    }
}
