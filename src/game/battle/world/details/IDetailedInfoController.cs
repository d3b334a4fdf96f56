namespace MapRoom.World;

/// <summary>The popup with the picture, the description and the parameters of one thing.</summary>
public interface IDetailedInfoController
{
    void Show(IDetailedInfo detailedInfo);
}
