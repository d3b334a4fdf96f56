namespace MapRoom.DiplomacyAi;

/// <summary>The asset "configs/diplomacy_modifiers": how readily computer players agree and propose.</summary>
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
    float friendModifier);
