namespace MapRoom.Commands;

public interface IDefensedProvincesProvider
{
    /// <summary>Whether the province has beaten back an attack from that province by that country in this or the last turn.</summary>
    bool ProvinceHasBeenDefended(int victimProvinceId, int aggressorProvinceId, int currentAggressorOwnerId);
}
