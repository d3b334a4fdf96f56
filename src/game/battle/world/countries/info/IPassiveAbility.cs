namespace MapRoom.World;

/// <summary>One trait of a country, made of effects.</summary>
public interface IPassiveAbility
{
    /// <summary>In the language of the last start, with its numbers filled in.</summary>
    string description { get; }

    int unlockLevel { get; }

    int effectsCount { get; }

    IPassiveAbilityEffect GetEffectAt(int index);
}
