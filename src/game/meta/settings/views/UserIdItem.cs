namespace MapRoom.Meta;

/// <summary>The line with the player's id. It is hidden while there is none.</summary>
public sealed class UserIdItem : View
{
    private TextLabel userIdLabel = null!;

    public void SetUserId(string? userId)
    {
        SetActive(!string.IsNullOrEmpty(userId));
        userIdLabel.SetParameter("USERID", userId ?? "");
    }
}
