using System.Diagnostics;
using MapRoom.Baker;

// Usage, in the repository's folder: dotnet run --project tools/baker [target folder]
const string Map = "europe";
var target = args.FirstOrDefault() ?? Path.Combine("content", "map", Map);
var clock = Stopwatch.StartNew();
var drawing = new MapDrawing(Path.Combine("tools", "baker", Map));
var lines = new HandDrawing(drawing);
Directory.CreateDirectory(target);
foreach (var baked in new IBakedFile[] { new ProvincesFile() })
{
    var file = new ArrayWriter();
    baked.Bake(drawing, lines, file);
    file.Save(Path.Combine(target, baked.Name));
    Console.WriteLine($"{clock.Elapsed.TotalSeconds,5:0.0} s  {baked.Name}");
}
