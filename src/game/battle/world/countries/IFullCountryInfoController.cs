namespace MapRoom.World;

/// <summary>The page of a country in a battle.</summary>
public interface IFullCountryInfoController
{
    event SoundPlayDelegate OnKeyFeatureClick;

    void Show(int countryId);
}
