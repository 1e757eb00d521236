using static Game.PlayerProfile;
using static Game.ServiceLocator;

namespace Game;

/// <summary>What opens with the player's level.</summary>
public enum FeatureTutorialType { Talents = 0, Equipment = 1, Merge = 2, Missions = 3 }

/// <summary>From which level of the player a feature is open, and whether the player is still to be led through it.</summary>
public static class FeatureTutorialExtensions
{
    /// <summary>As the profile card shows it.</summary>
    public static int ProfileLevel => GetManager<TrophyManger>().GetStanding().Level;

    static TutorialData Guided => GetModelController<TutorialModelController>().GetTutorialData();
    static EquipmentData Items => GetManager<EquipmentManager>().GetEquipment();
    static bool HasTalents => GetManager<TalentsManager>().GetPlayerLevel() > 0;

    public static int GetRequiredLevel(this FeatureTutorialType type) => type switch
    {
        FeatureTutorialType.Talents => 10,
        FeatureTutorialType.Equipment => 8,
        FeatureTutorialType.Merge => 14,
        FeatureTutorialType.Missions => 3,
        _ => 0,
    };

    /// <summary>Whoever used a feature before it had a lock keeps it, whatever their level.</summary>
    public static bool IsOpen(this FeatureTutorialType type) => ProfileLevel >= type.GetRequiredLevel() || type switch
    {
        FeatureTutorialType.Talents => HasTalents,
        FeatureTutorialType.Equipment => Guided.EquipmentGuided || Items.EquipedItems.Count > 0,
        _ => false,
    };

    /// <summary>Nobody is led to what they already do.</summary>
    public static bool ShouldGuideTalents(TutorialData data, int profileLevel) =>
        profileLevel >= FeatureTutorialType.Talents.GetRequiredLevel() && !data.TalentsGuided && !HasTalents;

    public static bool ShouldGuideEquipment(TutorialData data, int profileLevel) =>
        profileLevel >= FeatureTutorialType.Equipment.GetRequiredLevel() && !data.EquipmentGuided
        && Items is { EquipedItems: [], AllEquipmentItems: [_, ..] };

    public static bool ShouldGuideMerge(TutorialData data, int profileLevel) =>
        profileLevel >= FeatureTutorialType.Merge.GetRequiredLevel() && !data.MergeGuided && CanMerge();

    /// <summary>The guide does not come again. Whoever was led to the talents spins once for nothing, with or without a guide.</summary>
    public static void MarkGuided(this FeatureTutorialType type)
    {
        if (type == FeatureTutorialType.Talents && !Guided.TalentsGuided) GetModelController<TalentsModelController>().AddFreeSpins(1);
        Guided.TalentsGuided |= type == FeatureTutorialType.Talents;
        Guided.EquipmentGuided |= type == FeatureTutorialType.Equipment;
        Guided.MergeGuided |= type == FeatureTutorialType.Merge;
        GetModelController<TutorialModelController>().MarkAsDirty();
    }

    /// <summary>The player owns enough copies of one item that has a next rarity.</summary>
    public static bool CanMerge() => Items.AllEquipmentItems.CountBy(item => item.Id)
        .Any(copies => copies.Value >= MergeView.RequiredAmount && MergeView.UpgradeEquipmentRarity(copies.Key) is not null);
}
