namespace MapRoom.DiplomacyAi;

public interface IAIResourcesRequestController : IAIRequestController;
