using MapRoom.Ai;
using MapRoom.BattleView;
using MapRoom.Commands;
using MapRoom.Diplomacy;
using MapRoom.DiplomacyAi;
using MapRoom.Economy;
using MapRoom.Events;
using MapRoom.Hud;
using MapRoom.Missions;
using MapRoom.Playback;
using MapRoom.Saves;

namespace MapRoom.World;

/// <summary>
/// The one list of a battle's installers. Its order decides what loads first, what happens first at the start of a turn,
/// whose clips play first and how saved battles are laid out. The scenario comes before anything reads provinces; whatever
/// follows <see cref="SavesInstaller"/> loads after a stored battle was restored.
/// </summary>
public static class BattleInstallers
{
    public static IEnumerable<IInstaller> Of(BattleLayers layers, WorldMap map, MapZoomLevelsConfig zoomLevels) =>
        List(layers, map, zoomLevels).Where(entry => layers.HasFlag(entry.Layer)).Select(entry => entry.Installer);

    private static (BattleLayers Layer, IInstaller Installer)[] List(BattleLayers layers, WorldMap map, MapZoomLevelsConfig zoomLevels) =>
    [
        (BattleLayers.Rules, new MapConfigsInstaller(map, zoomLevels)),
        (BattleLayers.Rules, new BonusesInstaller()),
        (BattleLayers.Rules, new BattleCreatorInstaller()),
        (BattleLayers.Rules, new BattleInstaller()),
        (BattleLayers.Rules, new CommandsInstaller()),
        (BattleLayers.Rules, new DamageFactorsInstaller()),
        (BattleLayers.Rules, new FatigueInstaller()),
        (BattleLayers.Computers, new AiInstaller()),
        (BattleLayers.Hud, new AiHudInstaller()),
        (BattleLayers.Rules, new ScienceInstaller()),
        (BattleLayers.Rules, new ResourcesInstaller()),
        (BattleLayers.Rules, new ReinforcementsInstaller()),
        (BattleLayers.Rules, new CountryInfoInstaller()),
        (BattleLayers.Rules, new PassiveAbilitiesInstaller()),
        (BattleLayers.Rules, new EventsInstaller()),
        (BattleLayers.Rules, new StatisticsInstaller()),
        (BattleLayers.Rules, new DiplomacyInstaller(layers)),
        (BattleLayers.Progress, new MissionsInstaller()),
        (BattleLayers.Hud, new LeadersInstaller()),
        (BattleLayers.Rules, new NotificationsInstaller()),
        (BattleLayers.Rules, new PassiveAbilitiesStartInstaller()),
        (BattleLayers.StartBonus, new StartBonusInstaller()),
        (BattleLayers.Hud, new StartActionsInstaller()),
        (BattleLayers.Progress, new SavesInstaller()),
        (BattleLayers.Hud, new MoviesInstaller()),
        (BattleLayers.Hud, new EventsHudInstaller()),
        (BattleLayers.Hud, new DiplomacyOffersHudInstaller()),
        (BattleLayers.Hud, new NotificationsHudInstaller()),
        (BattleLayers.Hud, new GuerrillaMoviesInstaller()),
        (BattleLayers.Hud, new MissionsHudInstaller()),
        (BattleLayers.Hud, new ClosingMoviesInstaller()),
        (BattleLayers.Hud, new SoundsInstaller()),
        (BattleLayers.Picture, new MapInstaller(map)),
        (BattleLayers.Picture, new ViewInstaller()),
        (BattleLayers.Picture, new InputInstaller()),
        (BattleLayers.Hud, new BattleHudInstaller()),
        (BattleLayers.Hud, new ScienceHudInstaller()),
        (BattleLayers.Hud, new ReinforcementsHudInstaller()),
        (BattleLayers.Hud, new DiplomacyHudInstaller()),
        (BattleLayers.Hud, new CountryInfoHudInstaller()),
        (BattleLayers.Hud, new CountriesStatisticsHudInstaller()),
        (BattleLayers.Hud, new BattleTutorialInstaller()),
        (BattleLayers.Hud, new CheatsInstaller()),
        (BattleLayers.Rules, new PostLoadingInstaller(layers)),
    ];
}
