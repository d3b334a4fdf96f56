namespace MapRoom.Meta;

/// <summary>The page of a country in the menus. The mission selector opens it.</summary>
public interface ICountryInfoController
{
    event SoundPlayDelegate OnKeyFeatureClick;
}
