namespace MapRoom.Economy;

public sealed partial class ReinforcementsRepository
{
    private sealed class Reinforcements(ReinforcementsSettings settings, IEconomyBonusesProvider bonuses) : BaseObject, IReinforcements
    {
        public string id => settings.reinforcementsId;

        public ReinforcementsType type => settings.reinforcementsType;

        public TroopsUnitType unitsType => settings.unitsType;

        public int unitsTotal => settings.unitsAmount;

        public int hirePrice => bonuses.GetReinforcementsHirePrice(id, type, unitsType, settings.hirePrice);

        public int turnsTillUnlock { get; set; }

        public int blockedCount { get; set; }

        /// <summary>No bonus lets an offer be bought twice in one turn.</summary>
        public void Lock(int baseCooldown) =>
            turnsTillUnlock = Math.Max(1, bonuses.GetHireReinforcementsCooldown(id, unitsType, baseCooldown));
    }
}
