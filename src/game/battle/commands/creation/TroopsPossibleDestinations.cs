/*
 * Hands out the two lists it was built with, just as they are, without copying or checking them.
 */
namespace MapRoom.Commands;

internal sealed class TroopsPossibleDestinations(IReadOnlyList<int> destinationProvinces, IReadOnlyList<float> destinationRanges)
    : BaseObject, ITroopsPossibleDestinations
{
    public IReadOnlyList<int> provincesIds => destinationProvinces;

    public IReadOnlyList<float> ranges => destinationRanges;
}
