namespace MapRoom.Meta;

/// <summary>A control that waits for the menu's window.</summary>
internal sealed record MainHudItemToAdd(Template itemTemplate, int siblingIndex, MainItemAddedToViewDelegate? addedCallback);
