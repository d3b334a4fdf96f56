namespace MapRoom.Saves;

public interface IBattleFingerprint
{
    string Of(byte[] battleState);
}
