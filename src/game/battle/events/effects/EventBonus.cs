namespace MapRoom.Events;

/// <summary>A fixed value for the questions that it concerns, and 0 for all others.</summary>
internal abstract class EventBonus(BonusMathType mathType, float value) : BaseObject, IBonus
{
    public string bonusSource => "event";

    public BonusMathType mathType { get; } = mathType;

    public float GetBonus<P>(P? parameters) where P : class => Concerns(parameters) ? value : 0;

    protected virtual bool Concerns(object? parameters) => true;
}
