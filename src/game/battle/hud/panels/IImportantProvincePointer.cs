namespace MapRoom.Hud;

public interface IImportantProvincePointer
{
    /// <summary>Brings the province into view and lets it pulse.</summary>
    void PointTo(int provinceId);
}
