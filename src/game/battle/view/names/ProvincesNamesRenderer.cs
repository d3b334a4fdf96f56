namespace MapRoom.BattleView;

/// <summary>The provinces' names on the ground.</summary>
public sealed class ProvincesNamesRenderer : BaseBehaviour
{
    /// <summary>Names on the special layer are also shown in the near levels.</summary>
    public void SetRenderProvinceNameAtSpecialLayer(int provinceId, bool renderAtSpecialLayer) => throw new NotImplementedException();
}
