/*
 * Turns the command line into one job of photographing. A subject followed by a folder goes to
 * that subject's entry in the table, with the remaining words; anything else goes to
 * PhotographTheWay, which checks its arguments and plays a whole visit.
 */
using System.Text.RegularExpressions;
using Tour;

// Among others, why no window can be had.
Log.Written.Add(line =>
{
    if (line.Level != LogLevel.Info) Console.Error.WriteLine(line);
});

Dictionary<string, Action<string, string[]>> subjects = new()
{
    ["samples"] = SampleSheets.Run,
    ["fields"] = FieldSurvey.Run,
    ["enemies"] = (folder, words) => EnemyPictures.Run("enemies", folder, words),
    ["sheets"] = (folder, words) => EnemyPictures.Run("sheets", folder, words),
    ["bosses"] = BossPictures.Run,
    ["runs"] = RunStrip.Run,
    ["defeats"] = DefeatPictures.Run,
    ["arsenal"] = ArsenalPictures.Run,
    ["evolutions"] = EvolutionPictures.Run,
    ["moment"] = MomentPictures.Run,
    ["madness"] = MadnessPictures.Run,
    ["training"] = TrainingPictures.Run,
    ["escort"] = EscortPictures.Run,
    ["dungeon"] = DungeonPictures.Run,
    ["base"] = BasePictures.Run,
};

return Tool.Run("Photographs", args, () =>
{
    // "fields out desert" runs fields with folder "out" and the word "desert". "fields" alone does
    // not match, and PhotographTheWay then refuses it because it is a subject's name.
    if (args is [var subject, [not '-', ..] folder, .. var words] && subjects.TryGetValue(subject, out var photograph))
        photograph(folder, words);
    else PhotographTheWay();
    return 0;
});

void PhotographTheWay()
{
    // Three or four digits a side keep int.Parse in Side from failing: 540x960 passes, 99x720 is
    // refused.
    var size = Regex.Match(args.ElementAtOrDefault(1) ?? "1280x720", @"^(\d{3,4})x(\d{3,4})$");
    if (args is not [[not '-', ..], ..] || subjects.ContainsKey(args[0]) || args.Length > 3 || !size.Success)
        throw new ToolException(
            $"Expected FOLDER [WxH] [Russian], or before it one of {string.Join(", ", subjects.Keys)}. --help tells more.");
    args.Skip(2).Choose([SampleVisit.English, SampleVisit.Russian]);

    using var album = new Album(args[0], Side(1), Side(2));
    using var visit = new Visit(album, args.ElementAtOrDefault(2));
    visit.Play();

    int Side(int group) => int.Parse(size.Groups[group].ValueSpan, provider: null);
}
