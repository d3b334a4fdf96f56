namespace MapRoom.Framework;

public sealed record PopupInfo(string questionId, string[] questionParameters) : IPopupInfo;
