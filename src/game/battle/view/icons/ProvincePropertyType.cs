/*
 * Each value is a bit position in ProvinceIconsRenderer's masks, so values must stay distinct and
 * below 32.
 */
namespace MapRoom.BattleView;

public enum ProvincePropertyType
{
    Port = 0,
    Dock = 1,
    Key = 2,
    Capital = 3,
    Strategical = 4,
    Airfield = 5,
    Armed = 6,
    Resources = 7,
}
