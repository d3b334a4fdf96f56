namespace MapRoom.Ai;

public interface ITargetNeighbourFilter
{
    bool Satisfied(IProvinceNeighbour neighbour, IBattle battle);
}
