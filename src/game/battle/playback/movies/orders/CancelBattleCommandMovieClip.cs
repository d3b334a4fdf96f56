/*
 * Removes the arrow between the two provinces whenever it is shown, with or without animations.
 */
namespace MapRoom.Playback;

internal sealed class CancelBattleCommandMovieClip(
    int sourceProvinceId, int destinationProvinceId, IBattleCommandsAnimator commandsAnimator)
    : InstantMovieClip([sourceProvinceId, destinationProvinceId])
{
    protected override void Show(bool withAnimations) => commandsAnimator.CancelAnimation(sourceProvinceId, destinationProvinceId);
}
