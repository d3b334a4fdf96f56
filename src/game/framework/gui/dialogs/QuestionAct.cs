namespace MapRoom.Framework;

/// <summary>What a yes to some questions does: the terms of their title and of their button. War and loss get a red button.</summary>
public sealed record QuestionAct(string title, string verb, string[] questions, bool isWar = false, bool isLoss = false);
