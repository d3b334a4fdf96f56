namespace MapRoom.BattleView;

/// <summary>Tells by the flag that troops show on which side they are. So a replay shows the side of its own moment.</summary>
public sealed class TroopsSides : BaseObject
{
    private readonly ICountriesRepository _countries;
    private readonly IPlayer _userPlayer;
    private readonly ShownRelations _relations;
    private readonly Dictionary<string, Side> _sides = [];

    public TroopsSides(ICountriesRepository countries, IPlayer userPlayer, ShownRelations relations)
    {
        (_countries, _userPlayer, _relations) = (countries, userPlayer, relations);
        relations.OnChanged += _sides.Clear;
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
        var userId = _userPlayer.country.id;
        if (countryId == userId)
            return Side.Own;
        if (_relations.AreAtWar(userId, countryId))
            return Side.Enemy;
        return _relations.AreAllied(userId, countryId) ? Side.Ally : Side.Neutral;
    }
}
