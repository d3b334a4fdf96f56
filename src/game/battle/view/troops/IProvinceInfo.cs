using System.Numerics;

namespace MapRoom.BattleView;

/// <summary>Where a province's troops stand, and who they are.</summary>
public interface IProvinceInfo
{
    Vector3 provinceCenter { get; }

    /// <summary>Degrees; the troops look along the z angle.</summary>
    Vector3 provinceTroopsRotation { get; }

    IProvinceTroopsInfo? troops { get; }
}
