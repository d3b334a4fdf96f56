namespace MapRoom.Economy;

/// <summary>What an effect is created with, beside the battle's services.</summary>
public interface IPassiveAbilityParameters
{
    /// <summary>The owner of the ability.</summary>
    IPlayer player { get; }

    AbilityValues parameters { get; }

    int countryId => player.country.id;
}
