namespace MapRoom.Tests.Kit;

/// <summary>Where a <see cref="Monkey"/> begins. Some windows can be reached from one start only.</summary>
public enum MonkeyStart
{
    Menu,
    Battle,

    /// <summary>The terms, then the tutorial.</summary>
    FirstStart,

    /// <summary>A new installation whose cloud folder holds other progress.</summary>
    Reinstallation,

    /// <summary>Progress of its own, far enough to be offered a backup, and other progress in the cloud folder.</summary>
    SecondComputer,
}
