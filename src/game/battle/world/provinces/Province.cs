using System.Numerics;

namespace MapRoom.World;

internal sealed class Province(ProvinceData data, IReadOnlyList<IProvinceNeighbour> neighbours) : BaseObject, IProvince
{
    public int id => data.provinceId;

    public bool neutral => data.provinceNeutral;

    public bool isOcean => data.provinceOcean;

    public Vector3 center => data.center;

    public Vector3 troopsRotation => data.provinceObjectsLayout.troopsIconsLocation.object3dModeRotation;

    public IReadOnlyList<IProvinceNeighbour> neighbours { get; } = neighbours;

    public int initialOwnerCountryId => data.initialOwnerCountryId;

    public bool isCapital => data.provinceCapital;

    public bool isPort => data.provincePort;

    public bool isKey => data.provinceKey;

    public bool armed => data.provinceArmed;

    public bool isStrategical => data.provinceStrategic;

    public bool dock => data.provinceDock;

    public int provinceOwnerTurnIncome => data.provinceOwnerTurnIncome;
}
