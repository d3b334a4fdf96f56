namespace MapRoom.DiplomacyAi;

public delegate void DiplomacyRequestShown();

public delegate void DiplomacyRequestResultDelegate();

public delegate void DiplomacyRequestClosed();

/// <summary>Puts an ally's request before the user and shows what came of it.</summary>
public interface IAIRequestController
{
    event DiplomacyRequestShown OnShown;

    event DiplomacyRequestResultDelegate OnAcceptedResult;

    /// <summary>Also when the user agreed and then gave nothing.</summary>
    event DiplomacyRequestResultDelegate OnRefusedResult;

    /// <summary>Reports the answer as soon as it has taken effect, and the closing when the result has been read.</summary>
    void Show(int requestCountryId, RequestResponseReceived answeredCallback, DiplomacyRequestClosed closedCallback);
}
