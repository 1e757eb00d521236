using Reach;

// Prints each type and visible member that the program does not reach:
//
//   dotnet run --project tests/Reach              in all of src
//   dotnet run --project tests/Reach Game/Menus   in one folder of it
foreach (var unreached in new Reachability(new ProgramSource()).Unreached(args is [var folder, ..] ? folder : "")) Console.WriteLine(unreached);
