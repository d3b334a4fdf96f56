using System.Numerics;

namespace MapRoom.World;

/// <summary>What does not change about a province during a battle. Its owner is the battle's to know.</summary>
public interface IProvince
{
    int id { get; }

    /// <summary>Scenery only: no view, no name.</summary>
    bool neutral { get; }

    bool isOcean { get; }

    /// <summary>Where its troops stand in the world.</summary>
    Vector3 center { get; }

    Vector3 troopsRotation { get; }

    /// <summary>Sea routes first, then the adjacent provinces.</summary>
    IReadOnlyList<IProvinceNeighbour> neighbours { get; }

    int initialOwnerCountryId { get; }

    bool isCapital { get; }

    bool isPort { get; }

    bool isKey { get; }

    bool armed { get; }

    bool isStrategical { get; }

    bool dock { get; }

    int provinceOwnerTurnIncome { get; }
}
