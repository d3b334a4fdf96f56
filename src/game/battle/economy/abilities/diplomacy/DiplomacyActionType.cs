namespace MapRoom.Economy;

/// <summary>Which of the user's diplomatic actions an ability rewards.</summary>
public enum DiplomacyActionType
{
    Any = 0,
    Success = 1,
}
