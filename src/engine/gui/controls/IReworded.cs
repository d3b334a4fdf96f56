namespace MapRoom.Engine.Gui;

/// <summary>A control that has to be told when the language or the scale of the screen has changed.</summary>
internal interface IReworded
{
    void ShowAgain();
}
