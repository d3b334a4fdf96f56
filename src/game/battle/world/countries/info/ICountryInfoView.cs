namespace MapRoom.World;

public delegate void KeyFeatureItemSelectedDelegate(int index);

public delegate void UniquePassiveAbilityClickedDelegate();

public interface ICountryInfoView : IDisposable
{
    event KeyFeatureItemSelectedDelegate OnKeyFeatureItemSelected;

    event UniquePassiveAbilityClickedDelegate OnUniquePassiveClicked;

    void Show();

    void FillWithMainInfo(ICountryDetailedInfo info);

    void UpdateUniquePassiveAbility(string uniqueAbilityDescription);
}
