namespace MapRoom.DiplomacyAi;

public interface IAIDivisionsRequestAction : IAIRequestAction;
