namespace MapRoom.DiplomacyAi;

public interface IAIResourcesRequestAction : IAIRequestAction;
