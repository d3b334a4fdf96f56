namespace MapRoom.Economy;

/// <summary>One kind of start bonus, applied once to the user's side.</summary>
public interface IBattleStartBonus
{
    /// <summary>A routine; the parameters are the catalogue's JSON text.</summary>
    IEnumerator Apply(string parameters);
}
