using Packer;

// What ./pack needs beyond the SDK: icons that each system can read, one program to press on Windows, and the seal that macOS wants on a program.
switch (args)
{
    case ["icons", var folder]:
        Icons.Write(folder);
        break;
    case ["lift", var program]:
        Starter.Lift(program);
        break;
    case ["seal", var app]:
        Seal.Apply(app);
        if (SealCheck.FaultsOf(app) is [_, ..] faults) throw new InvalidDataException(string.Join(Environment.NewLine, faults));
        break;
    default:
        throw new ArgumentException("Expected: icons FOLDER, lift FILE.exe or seal FOLDER.app");
}
