using MapRoom.Commands;

namespace MapRoom.Playback;

/// <summary>Lets the replay show that a destroyed country's seas have become free, after the command that destroyed it.</summary>
public sealed class WaterProvincesRemoverMovieProducer : BaseObject
{
    private readonly Queue<int> _provinces = new();

    public WaterProvincesRemoverMovieProducer(
        IDestroyedCountriesSeas seas, ITransferProvincesHandler transfers, IBattleCommandsQueue commandsQueue)
    {
        seas.OnSeaFreed += _provinces.Enqueue;
        commandsQueue.OnCommandPerformed += _ =>
        {
            while (_provinces.TryDequeue(out var provinceId))
                transfers.UpdateWaterProvince(provinceId);
        };
    }
}
