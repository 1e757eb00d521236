using System.Text.RegularExpressions;
using Tour;

// Among others, why no window can be had.
Log.Written.Add(line =>
{
    if (line.Level != LogLevel.Info) Console.Error.WriteLine(line);
});

if (args is ["samples", var folder, .. var rest])
{
    const string WithWorld = "--world";
    var samples = rest.Except([WithWorld]).ToArray() is [_, ..] names ? SampleArea.Find(names) : [.. SampleArea.AllSamples];
    if (samples.Count == 0) Console.WriteLine($"Expected some of: {string.Join(", ", SampleArea.AllSamples.Select(one => one.Name))}.");
    samples.ForEach(new SampleSheets(folder, rest.Contains(WithWorld)).Take);
    return samples.Count > 0 ? 0 : 2;
}
if (args is ["fields", _, ..]) return FieldSurvey.Run(args[1], args[2..]);
if (args is ["training", _, ..]) return TrainingPictures.Run(args[1], args[2..]);
if (args is ["dungeon", _, ..]) return DungeonPictures.Run(args[1], args[2..]);
if (args is ["base", _, ..]) return BasePictures.Run(args[1], args[2..]);
if (args is ["madness", _, ..]) return MadnessPictures.Run(args[1], args[2..]);
if (args is ["escort", _, ..]) return EscortPictures.Run(args[1], args[2..]);
if (args is ["defeats", _, ..]) return DefeatPictures.Run(args[1], args[2..]);
if (args is ["runs", _, ..]) return RunStrip.Run(args[1], args[2..]);
if (args is ["bosses", _, ..]) return BossPictures.Run(args[1], args[2..]);
if (args is ["arsenal", _, ..]) return ArsenalPictures.Run(args[1], args[2..]);
if (args is ["evolutions", _, ..]) return EvolutionPictures.Run(args[1], args[2..]);
if (args is ["moment", _, ..]) return MomentPictures.Run(args[1], args[2..]);
if (args is ["enemies" or "sheets", _, ..]) return EnemyPictures.Run(args[0], args[1], args[2..]);

var size = Regex.Match(args.ElementAtOrDefault(1) ?? "1280x720", @"^(\d{3,4})x(\d{3,4})$");
if (args.Length is < 1 or > 3 || !size.Success)
{
    Console.WriteLine("Photographs a new player's way from the first start to the second land. Arguments: FOLDER [WxH] [LANGUAGE]");
    Console.WriteLine("Or photographs popups and screens: samples FOLDER [NAME or AREA]... [--world]");
    Console.WriteLine(FieldSurvey.Usage);
    Console.WriteLine(RunStrip.Usage);
    Console.WriteLine(DefeatPictures.Usage);
    Console.WriteLine(BossPictures.Usage);
    Console.WriteLine(ArsenalPictures.Usage);
    Console.WriteLine(EvolutionPictures.Usage);
    Console.WriteLine(MomentPictures.Usage);
    Console.WriteLine(EnemyPictures.Usage);
    Console.WriteLine(MadnessPictures.Usage);
    Console.WriteLine(EscortPictures.Usage);
    Console.WriteLine(TrainingPictures.Usage);
    Console.WriteLine(DungeonPictures.Usage);
    Console.WriteLine(BasePictures.Usage);
    return 2;
}

using var album = new Album(args[0], Side(1), Side(2));
using var visit = new Visit(album, args.ElementAtOrDefault(2));
visit.Play();
return 0;

int Side(int group) => int.Parse(size.Groups[group].ValueSpan, provider: null);
