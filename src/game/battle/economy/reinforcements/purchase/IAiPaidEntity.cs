namespace MapRoom.Economy;

/// <summary>One entry of a computer player's shopping list.</summary>
public interface IAiPaidEntity
{
    /// <summary>True when something was bought and paid.</summary>
    bool Purchase(IPlayer player);
}
