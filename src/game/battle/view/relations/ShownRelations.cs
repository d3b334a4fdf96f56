using MapRoom.Diplomacy;

namespace MapRoom.BattleView;

/// <summary>Who is at war or allied on the map. The battle may be ahead, until the replay has got there.</summary>
public sealed class ShownRelations(IBattle battle, ICountriesRepository countries, ICountriesRelationsProvider relations) : BaseObject
{
    private Dictionary<(int, int), CountriesRelations> _shown = [];

    public event Action? OnChanged;

    public bool AreAtWar(int countryId1, int countryId2) => _shown.GetValueOrDefault((countryId1, countryId2)) == CountriesRelations.Enemy;

    public bool AreAllied(int countryId1, int countryId2) => _shown.GetValueOrDefault((countryId1, countryId2)) == CountriesRelations.Ally;

    /// <summary>Remembers the battle's relations of this moment and returns how to show them.</summary>
    public Action Capture()
    {
        var now = new Dictionary<(int, int), CountriesRelations>();
        var ids = Enumerable.Range(0, countries.countriesTotal).Where(id => countries.GetCountryBy(id) != null).ToArray();
        foreach (var one in ids)
            foreach (var other in ids)
                if (Find(one, other) is var found and (CountriesRelations.Ally or CountriesRelations.Enemy))
                    now[(one, other)] = found;
        return () => Show(now);
    }

    /// <summary>Rebels fight everybody without diplomacy, and a replay still shows countries that are destroyed by now.</summary>
    private CountriesRelations Find(int countryId1, int countryId2) => battle.AreInEnemiesRelations(countryId1, countryId2)
        ? CountriesRelations.Enemy
        : relations.GetCountriesRelations(countryId1, countryId2, includeDestroyedCountries: true);

    private void Show(Dictionary<(int, int), CountriesRelations> captured)
    {
        _shown = captured;
        OnChanged?.Invoke();
    }
}
