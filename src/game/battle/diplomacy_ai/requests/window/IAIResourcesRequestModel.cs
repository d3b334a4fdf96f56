namespace MapRoom.DiplomacyAi;

public delegate void UserGiveResources(int chosenAmount);

public interface IAIResourcesRequestModel : IAIRequestModel
{
    /// <summary>Asks the user for the amount. A user without resources is told so, pays nothing and gives 0.</summary>
    void GiveResourcesTo(int countryId, UserGiveResources onUserGiveResources);
}
