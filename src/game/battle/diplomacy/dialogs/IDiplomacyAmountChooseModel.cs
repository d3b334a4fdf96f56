namespace MapRoom.Diplomacy;

public interface IDiplomacyAmountChooseModel
{
    int currentAmount { get; set; }

    int minAmount { get; }

    int maxAmount { get; }

    /// <summary>The limits follow this action from now on.</summary>
    void SetStartAmount(DiplomacyAction action);
}
