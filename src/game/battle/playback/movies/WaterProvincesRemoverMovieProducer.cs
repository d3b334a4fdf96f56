using MapRoom.BattleView;
using MapRoom.Commands;

namespace MapRoom.Playback;

/// <summary>Lets the replay show that a destroyed country's seas have become free, after the command that destroyed it.</summary>
public sealed class WaterProvincesRemoverMovieProducer : MovieClipProducer
{
    private readonly IBattle _battle;
    private readonly IBattleWorldView _battleWorldView;
    private readonly IReadOnlyList<IMapProvinceElementsRenderer> _map2DProvinceElements;
    private readonly Queue<int> _provinces = new();

    public WaterProvincesRemoverMovieProducer(
        IBattle battle,
        IDestroyedCountriesSeas seas,
        IBattleWorldView battleWorldView,
        IReadOnlyList<IMapProvinceElementsRenderer> map2DProvinceElements,
        IBattleCommandsQueue commandsQueue)
    {
        (_battle, _battleWorldView, _map2DProvinceElements) = (battle, battleWorldView, map2DProvinceElements);
        seas.OnSeaFreed += _provinces.Enqueue;
        commandsQueue.OnCommandPerformed += CreateRemoveWaterProvinceClip;
    }

    private void CreateRemoveWaterProvinceClip(IBattleCommandsExecutionResult result)
    {
        while (_provinces.TryDequeue(out var provinceId))
            RegisterClip(new RemoveWaterProvinceMovieClip(provinceId, _battle, _battleWorldView, _map2DProvinceElements));
    }
}
