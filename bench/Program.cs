using MapRoom.Bench;

// Usage: dotnet run -c Release --project bench -- map [options]; see MapViewerOptions
switch (args)
{
    case ["map", ..]:
        using (var viewer = new MapViewer(MapViewerOptions.Read(args)))
            viewer.Run();
        return 0;
    case ["orders"]:
        new OrdersMeasurement().Run();
        return 0;
    default:
        Console.WriteLine("""
            map     shows a battle's map, takes pictures of it and measures it
            orders  measures the orders of all countries
            """);
        return 1;
}
