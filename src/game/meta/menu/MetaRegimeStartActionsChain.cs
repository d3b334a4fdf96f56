namespace MapRoom.Meta;

/// <summary>The start actions of the menus. Its type ties them to it.</summary>
public sealed class MetaRegimeStartActionsChain : GameRegimeStartActionsChain;
