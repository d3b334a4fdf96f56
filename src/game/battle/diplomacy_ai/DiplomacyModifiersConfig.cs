namespace MapRoom.DiplomacyAi;

/// <summary>The asset "configs/diplomacy_modifiers": how readily computer players agree and propose.</summary>
/// <param name="confidenceModifier">The greatest chance that a country agrees to a truce while it holds all its land.</param>
/// <param name="hardMissionConfidenceModifier">The same in a hard mission, where a truce would spare the user too much.</param>
/// <param name="lossesModifier">What the lost share of its land adds to that chance, and the least chance it leaves.</param>
public sealed record DiplomacyModifiersConfig(
    float peaceModifier,
    float truceModifier,
    float activePeaceModifier,
    float activeTruceModifier,
    float despairModifier,
    float allianceModifier,
    float activeAllianceModifier,
    float allianceAdmissionModifier,
    float beggarModifier,
    float helpModifier,
    float cowardModifier,
    float friendModifier,
    float confidenceModifier,
    float hardMissionConfidenceModifier,
    float lossesModifier);
