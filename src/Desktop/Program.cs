/*
 * Runs the launcher with a TitleGame made from the options.
 */
using Desktop;

return Launcher.Run(args, options => new TitleGame(options));
