namespace MapRoom.Ai;

/// <summary>Queue of marches that take several steps. Tasks fill it, the turn's driver walks it.</summary>
public interface IUnitsRelocationOrder
{
    bool hasPendingOrders { get; }

    /// <summary>One step of the first order.</summary>
    void PerformPendingOrders();

    /// <summary>The list belongs to the order from now on.</summary>
    void EnqueueOrder(int destinationProvinceId, List<RelocatedUnit> units);

    /// <summary>Gives the first order up; its units stay where they are.</summary>
    void CancelCurrentOrder();

    void Clear();
}
