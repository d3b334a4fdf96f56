namespace MapRoom.Tests.Kit;

/// <summary>The diplomatic settings of the small battle. Every action has a price of its own: its number plus 1.</summary>
public static class SmallDiplomacy
{
    public const int StartPoints = 30;
    public const int MaxPoints = 40;
    public const int PointsPerTurn = 5;
    public const float Sympathy = 0.5f;

    private const string Scenario = "Small";

    private static readonly int[] Nations = [Nation.Red, Nation.Blue, Nation.Green];

    public static DiplomacyPointsConfig Points => new(
        [.. Nations.Select(id => new PairDiplomacyPointsParameters(Scenario, id, new(StartPoints, MaxPoints, PointsPerTurn)))]);

    public static DiplomacyActionsConfig Prices => new(
        [new(Scenario, [.. Enum.GetValues<DiplomacyAction>()
            .Select(action => new DiplomacyActionPriceParameters(action, PriceOf(action)))])]);

    /// <summary>Every chance lies between 0 and 1 while the countries weigh alike, so a roll of 0 accepts and one of 1 refuses.</summary>
    public static DiplomacyModifiersConfig Modifiers => new(
        peaceModifier: 0.1f, truceModifier: 0.2f, activePeaceModifier: 0.03f, activeTruceModifier: 0.04f, despairModifier: 0.001f,
        allianceModifier: 0.15f, activeAllianceModifier: 0.06f, allianceAdmissionModifier: 0.12f,
        beggarModifier: 0.007f, helpModifier: 0.08f, cowardModifier: 0.009f, friendModifier: 0.05f);

    public static DiplomacyConstantsConfig Constants => new(
        ratingTrackingDuration: 4, exceedingRatingGegemon: 2, exceedingRatingUser: 22, fallingRatingUser: 14, decreasedSympathies: 0.1f,
        percentOfStrengthForLend: 0.1f, minStrengthForLend: 150, maxStrengthForLend: 600);

    public static CountriesSympathyConfig Sympathies => new(
        [new(Nation.Red, Nation.Blue, Sympathy), new(Nation.Red, Nation.Green, Sympathy), new(Nation.Blue, Nation.Green, Sympathy)]);

    public static int PriceOf(DiplomacyAction action) => (int)action + 1;
}
