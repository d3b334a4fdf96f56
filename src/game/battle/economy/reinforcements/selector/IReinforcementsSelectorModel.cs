namespace MapRoom.Economy;

public interface IReinforcementsSelectorModel
{
    event Action<int> OnResourcesAmountChanged;

    /// <summary>A purchase has passed its checks and needs the map.</summary>
    event Action OnDestinationSelectorActivated;

    Sprite? ownerCountryFlag { get; }

    IReinforcementStateInfo[]? GetReinforcementsOf(ReinforcementsType type);

    IReinforcementsDetailedInfo? GetReinforcementsDetails(string id);

    int availableResourcesAmount { get; }

    void BuyMoreResources();

    bool hasLockedReinforcements { get; }

    int resetCooldownPrice { get; }

    bool reinforcementsCooldownJustNotResetAtCurrentTurn { get; }

    void ResetReinforcementsCooldown(Action<bool> callback);

    /// <summary>Nothing is paid or locked unless it answers true.</summary>
    void BuyReinforcements(string id, Action<bool> callback);

    int GetReinforcementsCooldown(string id);
}
