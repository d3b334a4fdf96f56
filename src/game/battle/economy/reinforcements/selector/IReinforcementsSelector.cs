namespace MapRoom.Economy;

/// <summary>What the user does in the reinforcements window.</summary>
public interface IReinforcementsSelector
{
    /// <summary>Stands for the user's country in <see cref="OnReinforcementsPaid"/>.</summary>
    const int UserCountry = -1;

    event ReinforcementsPaidDelegate OnReinforcementsPaid;

    /// <summary>The choice of a destination begins.</summary>
    event Action OnReinforcementsSelected;

    event Action OnReinforcementsHudButtonClicked;

    event Action OnTabClickSoundPlay;

    event Action OnReinforcementClickSoundPlay;

    event Action OnResetTimerSoundPlay;

    event Action OnReinforcementsWidgetOpenedClicked;
}
