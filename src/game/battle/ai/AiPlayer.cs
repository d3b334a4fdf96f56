namespace MapRoom.Ai;

/// <summary>A country led by the computer.</summary>
public sealed class AiPlayer(ICountry country, IProvincesFiltersFactory provincesFiltersFactory, string behaviorPreset)
    : Player(country, provincesFiltersFactory)
{
    public override PlayerControllerType controllerType => PlayerControllerType.Ai;

    public override string behaviorPreset { get; } = behaviorPreset;

    public override int resourcesLimit => int.MaxValue;

    public override int maxTurnIncome => int.MaxValue;
}
