using System.Security.Cryptography;
using System.Text;
using MapRoom.Economy;

namespace MapRoom.Saves;

/// <summary>
/// A hash of the saved bytes and of everything that they refer to by index: provinces, players, unit types, technologies. It differs
/// when the save is corrupt or the content has changed.
/// </summary>
public sealed class BattleFingerprint(
    IBattleConfig battleConfig, IProvincesRepository provincesRepository, IPlayersRepository playersRepository,
    ITroopsUnitsFactory unitsFactory,
    IScienceRepository scienceRepository)
    : BaseObject, IBattleFingerprint
{
    /// <summary>Raise it whenever the bytes of a chunk change their meaning: older battles then start anew.</summary>
    private const int LayoutVersion = 3;

    private byte[]? _world;

    public string Of(byte[] battleState)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        hash.AppendData(_world ??= DescribeWorld());
        hash.AppendData(battleState);
        return Convert.ToHexString(hash.GetHashAndReset());
    }

    private byte[] DescribeWorld()
    {
        var provinces = Enumerable.Range(0, provincesRepository.provincesTotal)
            .Select(index => provincesRepository.GetProvinceAt(index).id);
        var players = Enumerable.Range(0, playersRepository.playersTotalWithGuerrilla)
            .Select(index => playersRepository.GetPlayerAt(index).country.id);
        var units = Enum.GetValues<TroopsUnitType>().Where(type => unitsFactory.GetUnitInfo(type, unitsFactory.guerrillaCountryId) != null);
        return Encoding.UTF8.GetBytes(
            $"{LayoutVersion};{battleConfig.selectedScenarioId};{string.Join(',', provinces)};{string.Join(',', players)};"
                + $"{string.Join(',', units)};"
            + string.Join('|', Enumerable.Range(0, playersRepository.playersTotal).Select(DescribeTechnologies)));
    }

    /// <summary>Blocked technologies are saved without their state, so they are marked.</summary>
    private string DescribeTechnologies(int playerIndex)
    {
        var science = scienceRepository.GetScienceFor(playersRepository.GetPlayerAt(playerIndex).country.id);
        return string.Join(',', science.availableTreesTypes.SelectMany(tree => science.GetScienceTree(tree).allTechs)
            .Select(tech => $"{(int)tech.scienceTree}.{tech.index}{(tech.isBlockedInScenario ? "x" : "")}"));
    }
}
