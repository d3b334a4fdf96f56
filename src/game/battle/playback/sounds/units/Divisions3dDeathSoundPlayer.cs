using MapRoom.BattleView;

namespace MapRoom.Playback;

public sealed class Divisions3dDeathSoundPlayer : BaseObject
{
    public Divisions3dDeathSoundPlayer(ISoundsPlayer soundsPlayer, IBattleWorldView worldView) =>
        worldView.OnShowDeath += (_, unitType, _) => soundsPlayer.PlaySound(UnitSounds.Of(unitType).death);
}
