namespace MapRoom.World;

public enum PlayerRankType
{
    Common = 0,
    GreatCountry = 1,
    SubGegemon = 2,
    Gegemon = 3,
}
