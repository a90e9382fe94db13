using Desktop;

return Launcher.Run(args, _ => new Sampler());
