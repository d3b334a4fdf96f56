/*
 * Carries a centre province and the radii around it as plain data.
 */
namespace MapRoom.Commands;

internal sealed record ProtectedArea(int centerProvinceId, IReadOnlyList<float> ranges) : IProtectedArea;
