/*
 * Starts the launcher with the game's content; its result becomes the exit code.
 */
using Corvalt;
using Screens;

return Launcher.Run(args, GameContent.Catalogue, GameContent.FirstScene);
