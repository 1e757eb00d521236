using Tour;

if (args.Length < 1)
{
    Console.WriteLine("Usage: Tour FOLDER [WIDTHxHEIGHT] [LAND] [LANGUAGE]");
    return 2;
}
int[] size = [.. args.ElementAtOrDefault(1)?.Split('x').Select(int.Parse) ?? [540, 960]];
using var album = new Album(args[0], size[0], size[1]);
using var visit = new Visit(album);
visit.Fight(args.ElementAtOrDefault(2) ?? BattleTest.FirstLand, args.ElementAtOrDefault(3));
return 0;
