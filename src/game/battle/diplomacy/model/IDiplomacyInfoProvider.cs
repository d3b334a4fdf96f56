namespace MapRoom.Diplomacy;

/// <summary>The relations of all countries from the user's side.</summary>
public interface IDiplomacyInfoProvider : IUserDiplomacySituation
{
    void ChangeUserRelations(CountriesRelations relations, int countryId, int turns);

    void UserExitAlliance();

    void BlockUserAction(int countryId, CountriesRelations relations);
}
