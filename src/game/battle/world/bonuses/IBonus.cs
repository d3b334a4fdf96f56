namespace MapRoom.World;

/// <summary>One change of the game's numbers by a technology, an ability, a start bonus or an event.</summary>
public interface IBonus
{
    /// <summary>Bonuses of one source belong together and share one math type.</summary>
    string bonusSource { get; }

    BonusMathType mathType { get; }

    /// <summary>0 when the bonus does not apply. The parameters object is reused: keep no reference to it.</summary>
    float GetBonus<P>(P? parameters) where P : class;
}
