using MapRoom.Commands;

namespace MapRoom.Ai;

/// <summary>Moves to a coast where an enemy has troops, or stays at one.</summary>
public sealed class MoveToEnemyCoastalProvinceAiNavyAction(
    ITargetProvincesSelector provincesSelector, IAiBattleCommandsExecutor commandsExecutor, IRandom random)
    : BaseAiNavyAction(provincesSelector, commandsExecutor, random)
{
    protected override bool DoCustomTaskLogic(Flotilla flotilla, IPlayer player, IAiMemory memory) =>
        GetNeighbours(flotilla.provinceId, new EnemyTroopsFilter(player.country.id, atSea: false)).Count > 0
        || TryRelocate(flotilla, GetNeighbours(flotilla.provinceId, new TargetsFilter(player, flotilla.idleUnits.Count)));

    private sealed class TargetsFilter(IPlayer player, int desiredFreeSlots) : ITargetNeighbourFilter
    {
        private readonly NavyTroopsRelocationTargetsFilter _openSeas = new(player, desiredFreeSlots);

        public bool Satisfied(IProvinceNeighbour neighbour, IBattle battle) =>
            _openSeas.Satisfied(neighbour, battle)
            && AreEnemiesWithTroopsBetween(battle.GetProvinceNeighbours(neighbour.provinceId), battle);

        /// <summary>The first enemy coast decides.</summary>
        private bool AreEnemiesWithTroopsBetween(IReadOnlyList<IProvinceNeighbour> neighbours, IBattle battle)
        {
            foreach (var coast in neighbours)
                if (!battle.IsWaterProvince(coast.provinceId) && battle.IsEnemyProvince(coast.provinceId, player.country.id))
                    return battle.HasTroopsAt(coast.provinceId);
            return false;
        }
    }
}
