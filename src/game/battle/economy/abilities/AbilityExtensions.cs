namespace MapRoom.Economy;

public static class AbilityExtensions
{
    /// <summary>The owner's share of a family of bonuses. Every player with abilities has one.</summary>
    public static R Of<R>(this IBonusesRegistratorsRepository<R> bonuses, IPassiveAbilityParameters ability) where R : class =>
        bonuses.GetRegistatorForCountry(ability.countryId)!;

    /// <summary>No list at all covers every value; an empty one covers none.</summary>
    public static bool Covers<T>(this T[]? values, T value) where T : struct => values == null || Array.IndexOf(values, value) >= 0;
}
