namespace MapRoom.Diplomacy;

public delegate void UserAttackCountryMessageShownDelegate();

public delegate void UserStartWarByAttackDelegate(int attackedCountryId);

/// <summary>Asks the user before an attack starts a war.</summary>
public interface IUserAttackCountryHandler
{
    event UserAttackCountryMessageShownDelegate OnStartWarQuestionShown;

    event UserAttackCountryMessageShownDelegate OnNoReadinessMessageShown;

    event UserStartWarByAttackDelegate OnUserStartWar;
}
