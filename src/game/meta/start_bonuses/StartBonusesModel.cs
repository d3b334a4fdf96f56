using MapRoom.Profile;

namespace MapRoom.Meta;

public sealed class StartBonusesModel(IStartBonusesInfoProvider infoProvider, IPurchaser purchaser, IProfile profile)
    : BaseObject, IStartBonusesModel
{
    public int userLevel => profile.userLevel;
    public int lastAvailablePage => infoProvider.GetLastPageFor(userLevel);

    public IReadOnlyList<IStartBonusInfo> GetBonusesInfo(int page) => infoProvider.GetBonusesInfo(page);

    public void SelectBonus(int page, int index) => infoProvider.SelectBonus(page, index);

    public void DeselectBonus() => infoProvider.DeselectBonus();

    public void TryApplySelectedBonus()
    {
        if (infoProvider.selectedBonus is { } bonus && !purchaser.TryBuyWithInfluencePoints(bonus.price, enqueuePurchase: false))
            return;
        infoProvider.StartMission();
    }
}
