namespace MapRoom.World;

public interface IPassiveAbilitiesLocalizator
{
    /// <summary>Translates the text and fills places such as "[amount0]" from the effect with that index.</summary>
    string Localize(string descriptionId, IReadOnlyList<IPassiveAbilityEffect> effects);
}
