namespace MapRoom.DiplomacyAi;

public interface IAIDivisionsRequestController : IAIRequestController;
