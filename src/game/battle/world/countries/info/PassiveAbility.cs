/*
 * Holds one passive ability as read-only values; its effects are reached by index, from 0 to
 * effectsCount − 1.
 */
namespace MapRoom.World;

public sealed class PassiveAbility(string description, int unlockLevel, IReadOnlyList<IPassiveAbilityEffect> effects) : IPassiveAbility
{
    public string description { get; } = description;

    public int unlockLevel { get; } = unlockLevel;

    public int effectsCount => effects.Count;

    public IPassiveAbilityEffect GetEffectAt(int index) => effects[index];
}
