using MapRoom.BattleView;
using MapRoom.Hud;

namespace MapRoom.Economy;

/// <summary>Finds the provinces whose figure a finished research may have changed.</summary>
public sealed class TroopsUnitsLevelUpdateHandler(
    IPlayersRepository playersRepository, ISelectedProvince selectedProvince, ITroopsUnitLevelUpdateRenderer updateRenderer)
    : AsyncDataInitializer<IScienceRepository>
{
    public override IEnumerator LoadData(IScienceRepository scienceRepository)
    {
        foreach (var player in playersRepository.All())
            scienceRepository.GetScienceFor(player.country.id).OnResearchCompleted += CountryResearchCompleted;
        yield break;
    }

    private void CountryResearchCompleted(int countryId, IScienceTechnologyInfo technologyInfo)
    {
        if (!CountryScience.IsMilitaryTree(technologyInfo.scienceTree))
            return;
        var affectedTypes = CountryScience.GetAffectedUnitsTypes(technologyInfo.scienceTree);
        var army = playersRepository.GetPlayerByCountryId(countryId)!.army;
        foreach (var provinceId in army.troopsProvinces)
            if (ShowsAnyOf(affectedTypes, army.GetTroopsAt(provinceId)!, provinceId))
                updateRenderer.AddUpdatedProvince(provinceId);
    }

    private bool ShowsAnyOf(IReadOnlyList<TroopsUnitType> types, IPlayerArmyTroops troops, int provinceId)
    {
        var branch = provinceId == selectedProvince.id ? selectedProvince.activeTroopsBranch : troops.mainBranch;
        return troops.Units(branch).Any(unit => types.Contains(unit.type));
    }
}
