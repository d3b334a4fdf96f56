using MapRoom.Diplomacy;

namespace MapRoom.Saves;

/// <summary>Bound after the players' chunk, since it finds its units in the restored armies.</summary>
public sealed class LendedDivisionsProgressChunk(ILendedDivisionsController lendedDivisionsController) : BaseObject, IBattleProgressChunk
{
    public string progressChunkId => "lended_divisions";

    public byte[] GetInternalProgressChunkState() => SavedState.Write(lendedDivisionsController.SaveInternalStateTo);

    public void RestoreInternalProgressChunkStateFrom(byte[] save) =>
        lendedDivisionsController.RestoreInternalStateFrom(SavedState.Read(save));
}
