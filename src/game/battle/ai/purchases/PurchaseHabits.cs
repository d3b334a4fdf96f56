namespace MapRoom.Ai;

/// <summary>When a preset buys more than one thing.</summary>
/// <param name="bulkPeriod">The turns from one bulk purchase to the next; 0 for never.</param>
/// <param name="savedIncomes">The turns of income beyond which a country spends all that it can.</param>
public readonly record struct PurchaseHabits(int bulkPeriod, float savedIncomes)
{
    /// <summary>One number or two: "3" or "3,4". Without the second, savings may grow for ever.</summary>
    public static PurchaseHabits Parse(string text)
    {
        var numbers = Array.ConvertAll(text.Split(','), number => int.Parse(number, CultureInfo.InvariantCulture));
        return new PurchaseHabits(numbers[0], numbers.Length > 1 ? numbers[1] : float.PositiveInfinity);
    }

    public bool IsBulkTurn(int turn) => bulkPeriod != 0 && turn % bulkPeriod == 0;
}
