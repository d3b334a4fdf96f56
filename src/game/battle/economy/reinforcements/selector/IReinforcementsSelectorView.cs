namespace MapRoom.Economy;

public interface IReinforcementsSelectorView : IDisposable
{
    event Action<ReinforcementsType> OnSelectedReinforcementsTypeChanged;

    /// <summary>Another offer is selected, by a click or by a new filling.</summary>
    event Action<string> OnSelectedReinforcementsEntityChanged;

    /// <summary>The user has clicked another offer.</summary>
    event Action OnSelectedReinforcements;

    event Action OnBuyMoreResources;

    event Action OnResetReinforcementsCooldown;

    event Action<string> OnBuyReinforcements;

    void Show();

    void Hide();

    void SetOwnerCountryFlag(Sprite? flag);

    /// <summary>Selects the kind's tab and the first offer.</summary>
    void FillWith(ReinforcementsType type, IReinforcementStateInfo[] offers);

    void FillDetailedInfo(IReinforcementsDetailedInfo details);

    void SetResourcesAmount(int amount);

    void ShowResetCooldownButton(bool show, int withPrice);

    void ShowCooldownCurtainFor(string id, int turnsTillUnlock);

    void RemoveCooldownCurtains();
}
