namespace MapRoom.Meta;

/// <summary>A panel with the three amounts.</summary>
public interface IMetaResourcesItem
{
    event Action OnMetaResourcesShopActivated;

    void SetInfluencePointsAmount(int amount);

    void SetGoldAmount(int amount);

    void SetCreditsAmount(int amount);
}
