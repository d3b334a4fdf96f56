namespace MapRoom.Economy;

public interface ITechnologyInTreeInfo : ITreeElementInfo
{
    int index { get; }

    string nameId { get; }

    Sprite? icon { get; }

    /// <summary>In percent, at the moment when the tree was asked for.</summary>
    int progress { get; }
}
