namespace MapRoom.Framework;

/// <summary>Names the field whose value titles each element of an array for whoever edits the asset.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property | AttributeTargets.Parameter)]
public sealed class ArrayElementTitleAttribute(string varName) : Attribute
{
    public string varName => varName;
}
