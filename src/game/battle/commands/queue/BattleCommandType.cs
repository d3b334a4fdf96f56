namespace MapRoom.Commands;

public enum BattleCommandType
{
    /// <summary>Units move into a province of their own player; fleets also into neutral water.</summary>
    Relocate = 0,

    /// <summary>Units fight their way into a foreign province.</summary>
    Attack = 1,

    /// <summary>Units lend their strength to an attack and stay where they are.</summary>
    Support = 2,

    /// <summary>A strike at range; nobody moves.</summary>
    Blow = 3,

    /// <summary>Opens the troops selector for lending; never a command.</summary>
    Lend = 4,
}
