namespace MapRoom.DiplomacyAi;

public interface IDiplomacyRequestView : IDiplomacyViewWithOptions
{
    void Show(DiplomacyRequestInfo info);
}
