using Screens;
using Corvalt;

return Launcher.Run(args, GameContent.Catalogue, GameContent.FirstScene);
