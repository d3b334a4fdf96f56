namespace MapRoom.Diplomacy;

/// <summary>One lease: units that serve in an ally's army for some turns.</summary>
internal sealed class LendedDivisions(IEnumerable<IPlayerArmyTroopsUnit> divisions, IPlayer currentOwner, IPlayer realOwner, int turnsLeft)
{
    private readonly List<IPlayerArmyTroopsUnit> _divisions = [.. divisions];

    public IReadOnlyList<IPlayerArmyTroopsUnit> divisions => _divisions;

    public IPlayer currentOwner { get; } = currentOwner;

    public IPlayer realOwner { get; } = realOwner;

    public int currentOwnerId => currentOwner.country.id;

    public int realOwnerId => realOwner.country.id;

    public int turnsLeft { get; set; } = turnsLeft;

    public bool Holds(int unitId) => _divisions.Exists(unit => unit.id == unitId && unit.alive);

    /// <summary>A unit that is lost with its province raises no event, so the borrower's army is the only thing to ask.</summary>
    public void DropMissingUnits() => _divisions.RemoveAll(unit => currentOwner.army.FindUnit(unit.id) == null);

    public void WriteTo(BinaryWriter writer)
    {
        writer.Write(currentOwnerId);
        writer.Write(_divisions.Count);
        foreach (var unit in _divisions)
            writer.Write(unit.id);
        writer.Write(realOwnerId);
        writer.Write(turnsLeft);
    }
}
