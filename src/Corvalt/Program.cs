using Content;
using Corvalt;

return Launcher.Run(args, GameContent.Catalogue, GameContent.FirstScene);
