using MapRoom.BattleView;
using MapRoom.Commands;

namespace MapRoom.Playback;

/// <summary>Shows the troops of all provinces that took part as they are after the command.</summary>
public sealed class FinalBattleCommandMovieEpisode(IBattleWorldView worldView, IProvinceTroopsInfoProvider provinceTroopsInfoProvider)
    : BaseObject, IBattleCommandMovieEpisode
{
    public IReadOnlyList<IMovieClip> GetEpisodeMovieClip(IBattleCommandsExecutionResult executionResult)
    {
        var provinces = new OrderedDictionary<int, IProvinceTroopsInfo>();
        foreach (var provinceId in executionResult.commandsSourceProvinces.Append(executionResult.commandDestinationProvince))
            provinces[provinceId] = provinceTroopsInfoProvider.GetTroopsInfoAt(provinceId);
        return [new FinalBattleCommandMovieClip(provinces, worldView)];
    }
}
