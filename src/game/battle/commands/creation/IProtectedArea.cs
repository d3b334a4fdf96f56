namespace MapRoom.Commands;

/// <summary>A part of the sky that enemy fighters guard.</summary>
public interface IProtectedArea
{
    int centerProvinceId { get; }

    IReadOnlyList<float> ranges { get; }
}
