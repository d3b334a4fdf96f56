using MapRoom.Diplomacy;

namespace MapRoom.Saves;

public sealed class UserDiplomacyPointsProgressChunk(IUserDiplomacyPointsProvider pointsProvider) : BaseObject, IBattleProgressChunk
{
    public string progressChunkId => "diplomacy_points";

    public byte[] GetInternalProgressChunkState() => SavedState.Write(writer => writer.Write(pointsProvider.currentDiplomacyPoints));

    public void RestoreInternalProgressChunkStateFrom(byte[] save) =>
        pointsProvider.currentDiplomacyPoints = SavedState.Read(save).ReadInt32();
}
