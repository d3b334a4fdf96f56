/*
 * Creates air strikes and shows the user where enemy patrols could meet them. Ranges and protected
 * areas are worked out from the idle aircraft in the source province, so units that are already
 * busy do not widen them. Before a strike, the warning of the base class comes first, and a
 * question about patrols follows only if the user still goes on.
 */
namespace MapRoom.Commands;

/// <summary>Air strikes. The user is warned of fighters that guard the destination.</summary>
public sealed class AirBlowCommandFactory(IPlayer userPlayer, IBattle battle, IGuiEngine guiEngine)
    : RangeBlowCommandFactory(userPlayer, battle)
{
    protected override bool canAttackWaterProvinces => true;

    public override void WarnUserAboutDanger(int destinationProvinceId, CommandWarningClosedDelegate closedCallback) =>
        base.WarnUserAboutDanger(destinationProvinceId, goesOn =>
        {
            // If the user has already refused, or no patrol of the province's owner reaches it,
            // the earlier answer is passed on without another question.
            if (goesOn && ProvinceAirProtected(destinationProvinceId))
                guiEngine.ShowQuestionDialog("battle/ID_PATROL_FIGHTERS_WARNING", localizeQuestion: true,
                    accepted => closedCallback(accepted));
            else
                closedCallback(goesOn);
        });

    protected override bool TroopsBranchSupported(TroopsBranch branch) => branch == TroopsBranch.Air;

    protected override IReadOnlyList<float>? SelectPossibleDestinationRangesForTroopsAt(int provinceId, TroopsBranch branch) =>
        GetIdleUnits(provinceId, branch).GetDistinctRanges();

    protected override IReadOnlyList<IProtectedArea>? SelectEnemyProtectedAreasForTroopsAt(int sourceProvinceId, TroopsBranch branch)
    {
        var units = GetIdleUnits(sourceProvinceId, branch);
        // Max would throw on an empty list, so a province without idle aircraft leaves here.
        if (units.Count == 0)
            return null;
        var areas = new List<IProtectedArea>();
        // The unit that flies farthest sets the reach for all. Grouping by owner means that the
        // patrols of each country are looked up once, not for each province.
        var provincesByOwner = battle.GetProvincesWithinRange(sourceProvinceId, units.Max(unit => unit.range))
            .GroupBy(battle.GetProvinceOwnerId);
        foreach (var provinces in provincesByOwner)
        {
            // Patrols of countries that the user cannot fight are left out.
            if (battle.CanCountriesAttackEachOther(provinces.Key, userPlayer.country.id))
                AddProtectedAreas(areas, provinces.Key, [.. provinces]);
        }
        return areas;
    }

    private void AddProtectedAreas(List<IProtectedArea> areas, int countryId, int[] provinces)
    {
        foreach (var patrol in GetPatrols(countryId))
        {
            // A patrol counts if it covers at least one province within the user's reach. It is
            // added once, however many it covers, and its centre may itself lie out of reach.
            if (Array.Exists(provinces, reachable => patrol.Reaches(reachable, battle)))
                areas.Add(new ProtectedArea(patrol.provinceId, [patrol.range]));
        }
    }

    private bool ProvinceAirProtected(int provinceId) =>
        GetPatrols(battle.GetProvinceOwnerId(provinceId)).Exists(patrol => patrol.Reaches(provinceId, battle));

    /// <summary>
    /// A province whose owner has no player or no army has no patrols, which gives an empty list
    /// and not null.
    /// </summary>
    private List<AirPatrol> GetPatrols(int countryId) =>
        battle.GetPlayer(countryId)?.army is { } army ? AirPatrol.FindAll(army) : [];
}
