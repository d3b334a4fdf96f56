namespace MapRoom.Events;

/// <summary>The class behind an effect's type, and the record that its constructor takes as its parameters.</summary>
public sealed record EventEffectKind(Type effectClass, Type parametersClass)
{
    /// <summary>The one kind that needs both subjects.</summary>
    public const string Gift = "resources_gift";

    public static readonly IReadOnlyDictionary<string, EventEffectKind> All = new Dictionary<string, EventEffectKind>
    {
        ["add_diplomacy_points"] = Of<AddDiplomacyPointsEffect, AddDiplomacyPointsParameters>(),
        ["add_readiness"] = Of<AddReadinessEventEffect, AddReadinessEffectParameters>(),
        ["add_resources"] = Of<AddResourcesEventEffect, AddResourcesEffectParameters>(),
        ["block_reinforcements"] = Of<BlockReinforcementsEffect, ReinforcementsEffectParameters>(),
        ["readiness_action"] = Of<ReadinessImpactChangeEffect, ReadinessImpactEffectParameters>(),
        ["readiness_action_from"] = Of<ReadinessImpactChangeFromEffect, ReadinessImpactEffectParameters>(),
        ["reinforcements_cooldown"] = Of<ReinforcementsCooldownChangeEffect, ReinforcementsEffectParametersWithMinMax>(),
        ["reinforcements_hire_price"] = Of<ReinforcementsHirePriceChangeEffect, ReinforcementsEffectParametersWithMinMax>(),
        ["research_price_change"] = Of<ResearchPriceChangeEffect, ResearchPriceParameters>(),
        ["research_time_change"] = Of<ResearchTimeChangeEffect, ResearchTimeParameters>(),
        ["resources_income"] = Of<ResourcesIncomeChangeEffect, ResourcesEffectParameters>(),
        [Gift] = Of<ResourcesIncomeGiftEffect, ResourcesEffectParameters>(),
        ["guerrilla_uprising"] = Of<GuerrillaUprisingEffect, GuerrillaUprisingParameters[]>(),
    };

    public bool isDisposable => effectClass.IsSubclassOf(typeof(DisposableEventEffect));

    public object Parse(string parameters) => Json.Parse(parameters, "the effect of an event", parametersClass);

    private static EventEffectKind Of<TEffect, TParameters>() where TEffect : IEventEffect => new(typeof(TEffect), typeof(TParameters));
}
