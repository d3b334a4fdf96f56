namespace MapRoom.Baker;

/// <summary>Rivers and lakes: to look at, without a meaning for the rules.</summary>
public sealed record DecorFile(River[] rivers, Lake[] lakes);
