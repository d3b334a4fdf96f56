/*
 * Holds one set of scenery; the array's order matters, as groups stand before their members.
 */
namespace MapRoom.World;

public sealed record DecalsSet(DecalLayout[] decalLayouts);
