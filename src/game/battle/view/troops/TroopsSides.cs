using MapRoom.Diplomacy;

namespace MapRoom.BattleView;

/// <summary>Tells by the flag that troops show on which side they are. So a replay shows the side of its own moment.</summary>
public sealed class TroopsSides : BaseObject
{
    private readonly ICountriesRepository _countries;
    private readonly ICountriesRelationsProvider _relations;
    private readonly Dictionary<string, Side> _sides = [];

    public TroopsSides(ICountriesRepository countries, ICountriesRelationsProvider relations)
    {
        (_countries, _relations) = (countries, relations);
        relations.OnAnyRelationChanged += _sides.Clear;
    }

    public Side GetSideOf(Sprite? flag)
    {
        if (flag == null)
            return Side.Neutral;
        if (!_sides.TryGetValue(flag.name, out var side))
            _sides[flag.name] = side = FindSide(flag);
        return side;
    }

    private Side FindSide(Sprite flag)
    {
        for (var id = 0; id < _countries.countriesTotal; id++)
            if (_countries.GetCountryBy(id)?.GetFlag(CountryFlag.Ordinary)?.name == flag.name)
                return GetSideOf(id);
        return Side.Neutral;
    }

    private Side GetSideOf(int countryId)
    {
        if (countryId == _relations.userCountryId)
            return Side.Own;
        if (countryId == _countries.guerrillaCountryId)
            return Side.Enemy;
        return _relations.GetCountriesRelations(_relations.userCountryId, countryId, includeDestroyedCountries: true) switch
        {
            CountriesRelations.Ally => Side.Ally,
            CountriesRelations.Enemy => Side.Enemy,
            _ => Side.Neutral,
        };
    }
}
