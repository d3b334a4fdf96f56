namespace MapRoom.Diplomacy;

public delegate void ShowingRequestResultDelegate();

public interface IRequestDivisionsDiplomacyAction
{
    /// <summary>The user is told that an ally lends him divisions.</summary>
    event ShowingRequestResultDelegate OnShowingResult;
}
