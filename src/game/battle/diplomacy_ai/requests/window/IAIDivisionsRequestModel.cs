namespace MapRoom.DiplomacyAi;

public delegate void UserGiveDivisionsPerformed(bool success);

public interface IAIDivisionsRequestModel : IAIRequestModel
{
    /// <summary>Lets the user choose divisions. He pays only when some really go.</summary>
    void GiveDivisionsTo(int countryId, UserGiveDivisionsPerformed onUserGiveDivisionsPerformed);
}
