namespace MapRoom.Economy;

/// <summary>Creates every player's abilities. An effect lives on through what it registers and subscribes to.</summary>
public sealed class PassiveAbilitiesInitializer(ICountriesBattleInfoProvider countries, ServiceContainer container)
    : AsyncDataInitializer<IPlayersRepository>
{
    public override IEnumerator LoadData(IPlayersRepository playersRepository)
    {
        foreach (var player in playersRepository.All())
            CreateAbilitiesOf(player);
        yield break;
    }

    private void CreateAbilitiesOf(IPlayer player)
    {
        var countryId = player.country.id;
        if (countries.GetUniqiePassiveAbilityInfo(countryId, countries.GetChosenUniqieAbilityIndex(countryId)) is { } unique)
            CreatePassiveAbility(player, unique);
        foreach (var ability in countries.GetAllPassiveAbilitiesAvailableAt(countryId, countries.GetLevelFor(countryId)) ?? [])
            CreatePassiveAbility(player, ability);
    }

    private void CreatePassiveAbility(IPlayer player, IPassiveAbility ability)
    {
        for (var index = 0; index < ability.effectsCount; index++)
            CreatePassiveAbilityEffect(player, ability.GetEffectAt(index));
    }

    private void CreatePassiveAbilityEffect(IPlayer player, IPassiveAbilityEffect effect)
    {
        if (PassiveAbilityEffects.ByName.TryGetValue(effect.type, out var type))
            Failsafe.Run($"the ability «{effect.type}» of country {player.country.id}",
                () => container.Create(type, new OwnedParameters(player, new AbilityValues(effect.parameters))));
    }

    private sealed record OwnedParameters(IPlayer player, AbilityValues parameters) : IPassiveAbilityParameters;
}
