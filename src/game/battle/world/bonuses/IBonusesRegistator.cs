namespace MapRoom.World;

/// <summary>Takes the bonuses of one country, or of the whole battle.</summary>
public interface IBonusesRegistator<in T> where T : struct, Enum
{
    /// <summary>What one source gives without parameters; 0 when it gives nothing.</summary>
    float GetBonusValue(T type, string source);

    void RegisterBonus(T type, IBonus bonus);

    void UnregisterBonus(T type, IBonus bonus);
}
