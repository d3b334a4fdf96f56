namespace MapRoom.Baker;

/// <summary>One file of a map that the game reads.</summary>
public interface IBakedFile
{
    string Name { get; }

    byte[] Bake(MapPlan plan);
}
