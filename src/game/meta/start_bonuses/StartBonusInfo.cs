namespace MapRoom.Meta;

internal sealed class StartBonusInfo(IStartBonus startBonus, ICountry country, bool isSelected) : BaseObject, IStartBonusInfo
{
    public int price => startBonus.price;
    public int parameter => startBonus.parameter;
    public StartBonusParameterType parameterType => startBonus.parameterType;
    public string description => startBonus.description;
    public Sprite? icon { get; } = startBonus.GetIcon(country.troopsSet);
    public Sprite? flag { get; } = country.GetFlag(CountryFlag.Corner);
    public bool isSelected { get; } = isSelected;
}
