using System.Diagnostics;
using MapRoom.Baker;

// Usage, in the repository's folder: dotnet run -c Release --project tools/baker [target folder]
const string Map = "europe", Content = "content";
var target = args.FirstOrDefault() ?? Content;
var clock = Stopwatch.StartNew();
var plan = new MapPlan(Map, Content);
IBakedFile[] files =
[
    new ProvincesFile(Map), new ShapesFile(Map), new NamesFile(Map), new DecalsFile(Map),
    new CoastFile(Map), new PaperFile(Map), new WoodsFile(Map), new LightFile(Map), new SeaFile(Map),
];
foreach (var file in files)
{
    var path = Path.Combine(target, file.Name);
    Directory.CreateDirectory(Path.GetDirectoryName(path)!);
    File.WriteAllBytes(path, file.Bake(plan));
    Console.WriteLine($"{clock.Elapsed.TotalSeconds,5:0.0} s  {file.Name}");
}
if (target == Content)
    Fingerprint.Keep(plan.Drawing.Folder);
