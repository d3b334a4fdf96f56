namespace MapRoom.Meta;

public delegate void UniquePassiveAbilityChangedDelegate(string description);

public interface ICountryInfoModel : IBaseCountryInfoModel
{
    event UniquePassiveAbilityChangedDelegate OnUniquePassiveAbilityChanged;

    /// <summary>Chooses the next unique ability that the country's level allows, if there is another.</summary>
    void TryChangeUniquePassiveAbility(int countryId);
}
