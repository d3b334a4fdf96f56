namespace MapRoom.Ai;

/// <summary>A queue of relocations that take several steps. Tasks fill it and the AI controller executes it.</summary>
public interface IUnitsRelocationOrder
{
    bool hasPendingOrders { get; }

    /// <summary>Executes one step of the first order.</summary>
    void PerformPendingOrders();

    /// <summary>The order takes ownership of the list.</summary>
    void EnqueueOrder(int destinationProvinceId, List<RelocatedUnit> units);

    /// <summary>Cancels the first order; its units stay where they are.</summary>
    void CancelCurrentOrder();

    void Clear();
}
