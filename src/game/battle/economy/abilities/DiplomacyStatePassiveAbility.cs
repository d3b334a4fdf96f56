using MapRoom.Diplomacy;

namespace MapRoom.Economy;

/// <summary>A bonus that may hold only in peace, only at war or only without allies.</summary>
public abstract class DiplomacyStatePassiveAbility<T>(
    IPassiveAbilityParameters ability, ICountriesRelationsProvider relations, IBonusesRegistator<T> registator,
    BonusMathType mathType, T type)
    : BonusAbility<T>(ability, registator, mathType, type) where T : struct, Enum
{
    private readonly DiplomacyStateType _state = ability.parameters.Get<DiplomacyStateType>("state");
    private readonly ICountryDiplomacy _countryRelations = relations.GetCountryDiplomacy(ability.countryId);

    private bool isInForce => _state switch
    {
        DiplomacyStateType.Peace => !_countryRelations.alliance.hasEnemies,
        DiplomacyStateType.War => _countryRelations.alliance.hasEnemies,
        DiplomacyStateType.NoAllies => _countryRelations.alliance.allianceParticipantsCount == 1,
        _ => true,
    };

    protected float GetFinalBonusValue(float value) => isInForce ? value : 0;
}
