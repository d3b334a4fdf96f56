using MapRoom.Desktop;

return Launcher.Run(args);
