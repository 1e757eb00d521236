using Reach;

// Prints each type and visible member that the program does not reach, then the switches that it never turns on with the components that
// it never makes, the options that it never takes, and then what it never reads, hears or writes:
//
//   dotnet run --project tests/Reach              in all of src
//   dotnet run --project tests/Reach Game/Menus   in one folder of it
string folder = args is [var first, ..] ? first : "";
var reach = new Reachability(new ProgramSource());
List<Leftover> all = [.. reach.Unreached(folder), .. reach.Untouched(folder), .. reach.Unchosen(folder), .. reach.Unheard(folder)];
foreach (var unused in all.Where(unused => !unused.IsMarked)) Console.WriteLine(unused);
