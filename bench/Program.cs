using MapRoom.Bench;

// Usage: dotnet run -c Release --project bench -- map [options]; see MapViewerOptions
if (args is not ["map", ..])
{
    Console.WriteLine("map: shows a battle's map, takes pictures of it and measures it");
    return 1;
}
using var viewer = new MapViewer(MapViewerOptions.Read(args));
viewer.Run();
return 0;
