using Content;

return Builder.Run(args);
