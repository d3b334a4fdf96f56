using MapRoom.ContentCheck;

// Usage, in the repository's folder: dotnet run --project tools/check [content folder]
var faults = Checker.FindFaults(new Pack(args.FirstOrDefault() ?? "content"));
foreach (var fault in faults)
    Console.WriteLine(fault);
Console.WriteLine(faults.Count == 0 ? "The content is sound." : $"{faults.Count} faults");
return faults.Count == 0 ? 0 : 1;
