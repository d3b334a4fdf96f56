namespace MapRoom.World;

public sealed class BattleExit(IGame game) : BaseObject, IBattleExit
{
    public void ExitBattleRegime() => game.LoadRegime(RegimeIds.Meta);
}
