namespace MapRoom.Diplomacy;

public delegate void DiplomacyActionAmountChosen(int amount);

/// <summary>Asks the user for the turns or the resources of an action. He cannot cancel.</summary>
public interface IDiplomacyAmountChooser
{
    /// <summary>Throws when there is nothing to choose from: a user without resources must not be asked how many he gives.</summary>
    /// <param name="otherwise">Called when the window cannot be opened, for a caller that waits for the amount.</param>
    void ShowFor(DiplomacyAction diplomacyAction, DiplomacyActionAmountChosen onAmountChosen, Action? otherwise = null);
}
