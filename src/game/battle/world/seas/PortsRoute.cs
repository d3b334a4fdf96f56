namespace MapRoom.World;

public readonly record struct PortsRoute(int portA, int portB);
