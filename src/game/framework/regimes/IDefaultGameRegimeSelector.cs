namespace MapRoom.Framework;

public interface IDefaultGameRegimeSelector
{
    /// <summary>The id of the regime that the player sees first.</summary>
    string SelectRegime();
}
