using MapRoom.DiplomacyAi;

namespace MapRoom.Saves;

/// <summary>Everything that computer players have asked of the user and that he has not answered.</summary>
public sealed class AIDiplomacyOffersProgressChunk(
    IAIDiplomacyOffersQueue offers,
    IAIResourcesRequestAction resourcesRequest,
    IAIDivisionsRequestAction divisionsRequest,
    IPendingAlliesWarsQueue alliesWars) : BaseObject, IBattleProgressChunk
{
    public string progressChunkId => "diplomacy_offers";

    public byte[] GetInternalProgressChunkState() => SavedState.Write(writer =>
    {
        offers.SaveInternalStateTo(writer);
        resourcesRequest.SaveInternalStateTo(writer);
        divisionsRequest.SaveInternalStateTo(writer);
        alliesWars.SaveInternalStateTo(writer);
    });

    public void RestoreInternalProgressChunkStateFrom(byte[] save)
    {
        using var reader = SavedState.Read(save);
        offers.RestoreInternalStateFrom(reader);
        resourcesRequest.RestoreInternalStateFrom(reader);
        divisionsRequest.RestoreInternalStateFrom(reader);
        alliesWars.RestoreInternalStateFrom(reader);
    }
}
