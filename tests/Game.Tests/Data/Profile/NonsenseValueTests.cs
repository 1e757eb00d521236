namespace Game.Tests;

/// <summary>Spoils all values of one sort at once, in every file there is. <c>./bench nonsense</c> spoils them one at a time.</summary>
public sealed class NonsenseValueTests
{
    static readonly Lazy<SavedFiles> newcomer = new(SaveTrial.Newcomer), veteran = new(SaveTrial.Veteran);

    public static TheoryData<string> Kinds => [.. Nonsense.Kinds.Select(kind => kind.Name)];

    [Theory, MemberData(nameof(Kinds))]
    public void The_game_starts_its_popups_open_and_a_fight_can_be_had_without_an_error(string name)
    {
        var kind = Nonsense.Kinds.Single(kind => kind.Name == name);
        foreach (var sound in new[] { newcomer.Value, veteran.Value })
        {
            SavedFiles spoilt = [];
            foreach (var (path, json) in sound) spoilt[path] = kind.Apply(json, place: null);

            Assert.Contains(sound.Values, json => kind.PlacesIn(json).Count > 0);
            string? fault = SaveTrial.FaultWith(spoilt, opensPopups: sound == veteran.Value);
            Assert.True(fault is null, fault);
        }
    }
}
