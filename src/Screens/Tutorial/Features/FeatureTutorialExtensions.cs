using static Game.ServiceLocator;

namespace Screens;

/// <summary>What opens with the player's level.</summary>
public enum FeatureTutorialType { Talents = 0, Equipment = 1, Merge = 2, Missions = 3 }

/// <summary>From which level of the player a feature is open, and whether the player is still to be led through it.</summary>
public static class FeatureTutorialExtensions
{
    /// <summary>As the profile card shows it.</summary>
    public static int ProfileLevel => GetManager<TrophyManager>().GetStanding().Level;

    static TutorialData Guided => TutorialManager.Progress.GetTutorialData();
    static EquipmentData Items => GetManager<EquipmentManager>().GetEquipment();

    /// <summary>Has talents without ever having been led to them, and so played before there were guides.</summary>
    static bool IsVeteran => !Guided.TalentsGuided && GetManager<TalentsManager>().GetPlayerLevel() > 0;

    public static int GetRequiredLevel(this FeatureTutorialType type) => type switch
    {
        FeatureTutorialType.Talents => 10,
        FeatureTutorialType.Equipment => 8,
        FeatureTutorialType.Merge => 14,
        FeatureTutorialType.Missions => 3,
        _ => 0,
    };

    /// <summary>What a player used before there were locks stays open, whatever the level.</summary>
    public static bool IsOpen(this FeatureTutorialType type) =>
        ProfileLevel >= type.GetRequiredLevel()
        || (type != FeatureTutorialType.Missions && IsVeteran)
        || (type == FeatureTutorialType.Equipment && (Guided.EquipmentGuided || Items.EquipedItems.Count > 0));

    public static bool ShouldGuideTalents(TutorialData data, int profileLevel) =>
        profileLevel >= FeatureTutorialType.Talents.GetRequiredLevel() && !data.TalentsGuided && !IsVeteran;

    public static bool ShouldGuideEquipment(TutorialData data, int profileLevel) =>
        profileLevel >= FeatureTutorialType.Equipment.GetRequiredLevel() && !data.EquipmentGuided && !IsVeteran
        && Items is { EquipedItems: [], AllEquipmentItems: [_, ..] };

    public static bool ShouldGuideMerge(TutorialData data, int profileLevel) =>
        profileLevel >= FeatureTutorialType.Merge.GetRequiredLevel() && !data.MergeGuided && !IsVeteran && CanMerge();

    /// <summary>The guide does not come again. That of the talents gives a free spin, whether it was followed or not.</summary>
    public static void EndGuideWithGift(this FeatureTutorialType type)
    {
        if (type == FeatureTutorialType.Talents && !Guided.TalentsGuided) TalentsManager.Model.AddFreeSpins(1);
        Guided.TalentsGuided |= type == FeatureTutorialType.Talents;
        Guided.EquipmentGuided |= type == FeatureTutorialType.Equipment;
        Guided.MergeGuided |= type == FeatureTutorialType.Merge;
        TutorialManager.Progress.MarkAsDirty();
    }

    /// <summary>The player owns enough copies of one item that has a next rarity.</summary>
    public static bool CanMerge() => Items.AllEquipmentItems.CountBy(item => item.Id)
        .Any(copies => copies.Value >= MergeView.RequiredAmount && MergeView.UpgradeEquipmentRarity(copies.Key) is not null);
}
