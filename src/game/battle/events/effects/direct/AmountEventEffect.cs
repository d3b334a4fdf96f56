namespace MapRoom.Events;

/// <summary>Base of the effects that add to one of a country's numbers. A choice shows what they do to the user's own.</summary>
public abstract class AmountEventEffect(IEventEffectInfo effectInfo, IPlayer user, IInterpreter interpreter, string priceTerm)
    : DisposableEventEffect(effectInfo)
{
    protected abstract float amount { get; }

    protected bool concernsUser => effectInfo.subject1.Contains(user);

    public sealed override string GetEffectString() =>
        base.GetEffectString().Fill("[amount]", Math.Abs(amount).ToText(interpreter));

    public sealed override string GetPriceString() => concernsUser
        ? interpreter.Translate(priceTerm).Fill("[amount]", amount.ToText(interpreter, "+0.##;−0.##;0"))
        : "";
}
