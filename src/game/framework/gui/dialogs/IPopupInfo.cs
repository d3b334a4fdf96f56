namespace MapRoom.Framework;

/// <summary>A question to ask.</summary>
public interface IPopupInfo
{
    string questionId { get; }
    string[] questionParameters { get; }
}
