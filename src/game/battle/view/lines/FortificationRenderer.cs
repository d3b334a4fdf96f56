namespace MapRoom.BattleView;

/// <summary>The lines of strongpoints along the borders of armed provinces.</summary>
public sealed class FortificationRenderer : BaseBehaviour, IFortificationRenderer
{
    public void FillFortificationSegments(IProvincesPropertiesConfig provincesConfig, IProvincesSegmentsConfig segmentsConfig) => throw new NotImplementedException();

    public void ClearFortificationSegments() => throw new NotImplementedException();

    public void MakeBoundaryVisibleBetween(int provinceId1, int provinceId2, bool visible) => throw new NotImplementedException();
}
