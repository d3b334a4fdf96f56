namespace MapRoom.Baker;

/// <summary>Bakes the distances to the coast as the texture that the shaders read.</summary>
public sealed class CoastFile(string map) : IBakedFile
{
    public string Name => $"map/{map}/coast.bin";

    public byte[] Bake(MapPlan plan)
    {
        var file = new ArrayWriter();
        file.Add<int>([CoastField.Width]);
        file.Add<Half>(Array.ConvertAll(CoastField.Measure(plan.Drawing, plan.Lines), distance => (Half)distance));
        return file.ToBytes();
    }
}
