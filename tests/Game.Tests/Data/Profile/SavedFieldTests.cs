/*
 * Shows on a small model where a field gets its value when it was added after files had been
 * written. A file without the key leaves the initializer's -1, which Upgrade replaces with a value
 * worked out from the older data. A new player has no file and gets the 0 of CreateModel.
 */
namespace Game.Tests;

/// <summary>A field that was added later, as ARCHITECTURE.md tells: the largest of the catches that the old file lists.</summary>
public sealed class SavedFieldTests : ProfileTest
{
    const string Old = """{"Catches":[3,7,5]}""";

    [Theory]
    [InlineData(Old, null)]
    [InlineData("broken", LoadOutcome.Restored)]
    public void An_old_file_gets_the_value_that_fits_it_and_counts_neither_as_damaged_nor_as_changed(string main, LoadOutcome? outcome)
    {
        // The text "broken" is no JSON, so the model has to come from the backup, and that must be
        // upgraded like a main file.
        Directory.CreateDirectory(PathHelper.ModelsFolder);
        File.WriteAllText(FileOf<OwlModel>(), main);
        File.WriteAllText(FileOf<OwlModel>() + JointSave.BackupExtension, Old);
        var owl = Load();
        Assert.Equal((7, outcome, false), (owl.LargestCatch, owl.Incident?.Outcome, owl.IsDirty));
    }

    [Fact]
    public void A_new_player_begins_with_a_value_of_his_own() => Assert.Equal(0, Load().LargestCatch);

    static OwlModelController Load()
    {
        var controller = new OwlModelController();
        Finish(controller.InitializeAsync());
        return controller;
    }

    sealed class OwlModel : Model
    {
        public List<int> Catches = [];

        /// <summary>-1 in a file of an older version.</summary>
        public int LargestCatch = -1;
    }

    sealed class OwlModelController : ModelController<OwlModel>
    {
        public int LargestCatch { get => Model.LargestCatch; set => Set(ref Model.LargestCatch, value); }

        /// <summary>
        /// With the initializer's -1 a new player would look like an old file.
        /// </summary>
        protected override OwlModel CreateModel() => new() { LargestCatch = 0 };

        protected override void Upgrade(OwlModel stored)
        {
            // A value already stored is left alone. DefaultIfEmpty gives 0 for an empty list, on
            // which Max would throw.
            if (stored.LargestCatch < 0) stored.LargestCatch = stored.Catches.DefaultIfEmpty().Max();
        }
    }
}
