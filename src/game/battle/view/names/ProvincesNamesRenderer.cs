namespace MapRoom.BattleView;

/// <summary>The provinces' names in the language with which the battle began, and where the names are seen.</summary>
public sealed class ProvincesNamesRenderer : BaseObject
{
    private readonly HashSet<int> _specialProvinces = [];

    /// <summary>Names on the special layer are also seen in the near levels.</summary>
    public void SetRenderProvinceNameAtSpecialLayer(int provinceId, bool renderAtSpecialLayer)
    {
        if (renderAtSpecialLayer)
            _specialProvinces.Add(provinceId);
        else
            _specialProvinces.Remove(provinceId);
    }

    public bool IsAtSpecialLayer(int provinceId) => _specialProvinces.Contains(provinceId);
}
