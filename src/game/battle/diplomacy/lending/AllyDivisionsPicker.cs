namespace MapRoom.Diplomacy;

/// <summary>Decides what an ally lends: a random group from one of its border provinces, sized to a share of its army.</summary>
public sealed class AllyDivisionsPicker(IDiplomacyModel model, IDiplomacyActionsDurationsProvider durations)
    : AsyncDataInitializer<IAssetsContainer>
{
    private DiplomacyConstantsConfig _constants = null!;

    public (int ProvinceId, List<IPlayerArmyTroopsUnit> Units, int Turns) Pick(
        IPlayer ally, IReadOnlyDictionary<int, IReadOnlyList<IPlayerArmyTroopsUnit>> available, int emptySlots)
    {
        var (provinceId, candidates) = available.ElementAt(model.RandomBetween(0, available.Count));
        var units = PickUnits([.. candidates], GetAimedStrength(ally), emptySlots);
        return (provinceId, units, model.RandomBetween(durations.minDivisionsLend, durations.maxDivisionsLend + 1));
    }

    public override IEnumerator LoadData(IAssetsContainer assetsContainer)
    {
        var constants = assetsContainer.LoadAssetAsync<DiplomacyConstantsConfig>(DiplomacyConstantsConfig.Address);
        yield return constants;
        _constants = constants.Demand();
    }

    private float GetAimedStrength(IPlayer ally)
    {
        var share = ally.army.GetTroopsPower() * _constants.percentOfStrengthForLend;
        return Math.Max(Math.Min(share, _constants.maxStrengthForLend), _constants.minStrengthForLend);
    }

    private List<IPlayerArmyTroopsUnit> PickUnits(List<IPlayerArmyTroopsUnit> candidates, float aimedStrength, int emptySlots)
    {
        var group = new List<IPlayerArmyTroopsUnit>();
        while (group.Sum(unit => unit.strength) < aimedStrength && candidates.Count > 0 && group.Count < emptySlots)
        {
            var index = model.RandomBetween(0, candidates.Count);
            group.Add(candidates[index]);
            candidates.RemoveAt(index);
        }
        return group;
    }
}
