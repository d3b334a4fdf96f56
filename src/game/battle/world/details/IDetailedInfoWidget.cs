/*
 * The popup's view: FillWith replaces the whole content, Show opens it.
 */
namespace MapRoom.World;

public interface IDetailedInfoWidget
{
    void FillWith(IDetailedInfo detailedInfo);

    void Show();
}
