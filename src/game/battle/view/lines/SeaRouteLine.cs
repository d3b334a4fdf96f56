using System.Numerics;

namespace MapRoom.BattleView;

/// <summary>A sea route between the places of two ports in the world; the smaller port id first.</summary>
public sealed record SeaRouteLine(int portA, int portB, Vector2 from, Vector2 to)
{
    public bool isOpenToUser { get; set; } = true;

    public bool Connects(int onePort, int otherPort) =>
        (onePort == portA && otherPort == portB) || (onePort == portB && otherPort == portA);
}
