namespace MapRoom.Events;

/// <summary>A fixed value for the questions that it concerns, and 0 for all others.</summary>
internal sealed class EventBonus(BonusMathType mathType, float value, Predicate<object?> concerns) : BaseObject, IBonus
{
    public string bonusSource => "event";

    public BonusMathType mathType { get; } = mathType;

    public float GetBonus<P>(P? parameters) where P : class => concerns(parameters) ? value : 0;
}
