namespace MapRoom.BattleView;

/// <summary>Whose troops they are, seen by the user.</summary>
public enum Side
{
    Own,
    Ally,
    Enemy,
    Neutral,
}
