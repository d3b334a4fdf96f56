using MapRoom.Baker;
using MapRoom.ContentCheck;
using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Content;

public sealed class ContentCheckTests(BrokenCopy copy) : IClassFixture<BrokenCopy>
{
    private const string Scenario = "configs/scenario_europe1939.json", Missions = "configs/tasks.json";

    [Fact]
    public void The_game_s_content_is_sound() => Assert.Empty(Checker.FindFaults(new Pack(Folders.Content)));

    [Fact]
    public void The_map_is_baked_from_its_drawing() =>
        Assert.True(Fingerprint.Fits(Path.Combine(Folders.Content, "..", "tools", "baker", "europe")),
            "The drawing has changed: run dotnet run -c Release --project tools/baker");

    [Fact]
    public void A_new_kind_of_goal_is_no_group_but_asks_for_its_row()
    {
        var node = new TaskParameters(id: 1, (TaskType)99, parameters: "{}", descriptionId: "", subTasks: []);
        var goal = new Goal(node, new Pack(Folders.Content).Scenarios[0], isVictory: true, "configs/tasks", "mission 1");

        Assert.False(goal.IsGroup);
        Assert.Equal("configs/tasks.json: mission 1: 99 is missing in tools/check/Goal.cs",
            Assert.Throws<InvalidDataException>(() => goal.Parameters).Message);
    }

    [Theory]
    [InlineData("configs/countries.json", "\"flagSpriteName\": \"germany\"", "\"flagSpriteName\": \"germny\"",
        "there is no flag «ordinary-germny»; did you mean «ordinary-germany»?")]
    [InlineData("configs/events_info.json", "0,\\\"amount\\\":4}]", "0,\\\"amount\\\":0}]", "each amount must be 1 or more")]
    [InlineData("configs/events_groups.json", "\"ExtremelyOften\", \"weight\": 7", "\"ExtremelyOften\", \"weight\": 3",
        "ev_project_g: begins a chain but is drawn with a chance of 0.19, expected 0.3 or more")]
    [InlineData("texts/en/events.json", "and bread is dear", "and bread is dear in June",
        "events/ID_SPOILED_GRAIN_TEXT: speaks of «June»")]
    [InlineData("texts/ru/events.json", "стоят стена к стене", "стоят у самого фронта",
        "events/ID_MOVE_WORKS_TEXT: speaks of «фронт», but ev_move_works_g comes in peace too")]
    [InlineData("texts/en/events.json", "Rebuild it at once: costs money", "Rebuild it at once",
        "events/ID_BRIDGE_OPTION_1: costs the player something")]
    [InlineData("configs/gameplay_notifications.json", "\"soundName\": \"truce_expired\"", "\"soundName\": \"\"",
        "truce_expired: nothing plays this sound")]
    [InlineData("audio/sounds/groups/battle.json", "tanks_attack_ussr_b-2.ogg", "tanks_attack_ussr_a-2.ogg",
        "the weapon's file «tanks_attack_ussr_a-2.ogg» stands here 2 times")]
    [InlineData("configs/units.json", "\"movePoints\"", "\"movePoint\"",
        "units[0]: there is no field of UnitTypeSettings «movePoint»; did you mean «movePoints»?")]
    [InlineData(Scenario, "{\"provinceId\": 2,", "{\"provinceId\": 3,", "the province «2» is missing")]
    [InlineData(Scenario, "\"initialCountryId\": 26", "\"initialCountryId\": 126", "initialCountryId: there is no country «126»")]
    [InlineData(Scenario, "{\"provinceId\": 17,", "{\"provinceId\": 17, \"port\": true,", "province 17: is a port but touches no sea")]
    [InlineData(Scenario, "\"special\": true, \"dock\": true", "\"special\": true",
        "country 20: is offered ships, but they cannot arrive")]
    [InlineData(Scenario, "{\"provinceId\": 295, \"initialCountryId\": 0", "{\"provinceId\": 295, \"initialCountryId\": 5",
        "province 301: its fleet cannot leave")]
    [InlineData(Scenario, "20, \"special\": true, \"key\": true, \"strategical\": true", "20, \"special\": true, \"key\": true",
        "country 20: strategical provinces: 1, expected 2 or more")]
    [InlineData("configs/science_custom.json", "\"finalTechs\": [1, 2]", "\"finalTechs\": []",
        "Europe1941, country 17, Fleet: technology 3 helps no troops that the country is offered")]
    [InlineData(Scenario, "\"fightersTotal\": 1", "\"fightersTotal\": 13", "13 air and 0 navy units, expected at most 12")]
    [InlineData(Scenario, "{\"portA\": 24, \"portB\": 36, \"lockProvinces\": [276]}",
        "{\"portA\": 24, \"portB\": 36, \"lockProvinces\": [76]}", "sea route 24–36: there is no sea province «76»")]
    [InlineData("configs/diplomacy_actions.json", "\"RequestResources\", \"price\": 25", "\"RequestResources\", \"price\": 8",
        "RequestResources must cost at least 18")]
    [InlineData("configs/level_up.json", "\"creditsReward\": 40", "\"creditsReward\": 30",
        "the levels pay 90 credits in all, but the scenarios cost 100")]
    [InlineData(Missions, "isVictoryConditions", "isVictoryCondition",
        "there is no field of OccupyProvincesParameters «isVictoryCondition»; did you mean «isVictoryConditions»?")]
    [InlineData("configs/start_bonuses.json", "\\\"Motorized\\\"", "\\\"Motorised\\\"", "Europe1939, bonus 10: parameters: ")]
    [InlineData("configs/countries_tree.json", "\"linePosition\": 4, \"columnPosition\": 3", "\"linePosition\": 4, \"columnPosition\": 4",
        "country 20: linePosition must be 1 or more, columnPosition 1 to 3")]
    [InlineData(Missions, "\"difficulty\": \"hard\"", "\"difficulty\": \"heavy\"", "there is no difficulty «heavy»")]
    [InlineData(Missions, "\"unlockableTasksIndexes\": [3]", "\"unlockableTasksIndexes\": []", "mission 3: no other mission unlocks it")]
    [InlineData(Missions, "\\\"provincesIds\\\":[58,72]", "\\\"provincesIds\\\":[58,372]", "there is no land province «372»")]
    [InlineData(Missions, "\\\"provincesIds\\\":[58,72]", "\\\"provincesIds\\\":[58]",
        "«missions/ID_TASK_CAPTURE» is not for this number of provinces")]
    [InlineData(Missions, "[54,46],\\\"turns\\\":", "[54,46],\\\"turns\\\":9", "turns, but the mission is lost after")]
    [InlineData(Missions, "[\\\"Tanks\\\"]", "[\\\"Battleship\\\"]", "the country is offered none of these unit types")]
    [InlineData("configs/spec_tasks.json", ",\\\"EliteInfantry\\\"],\\\"amount\\\":2", "],\\\"amount\\\":2",
        "wants 2 units in 5 turns, but the offers deliver 1")]
    [InlineData("configs/spec_tasks.json", "\"duration\": 9", "\"duration\": 8",
        "RequestResources costs 25 diplomacy points, but 8 turns bring 24")]
    [InlineData("configs/ai_tasks.json", "\"ArtBlow\"", "\"ArtilleryBlow\"", "there is no task «ArtilleryBlow»")]
    [InlineData("configs/ai_tasks.json", "80:140,140:200", "80:140,160:200", "PrepareAttack: the range behind 140 begins at 160")]
    [InlineData("configs/ai_tasks.json", "\"Rest\"", "\"EncircleAndDestroy\"", "needs Rest before CloseGaps")]
    [InlineData("configs/ai_tasks.json",
        "\"DefenseKeyProvinces\", \"parameters\": \"\"", "\"DefenseKeyProvinces\", \"parameters\": \"3,8\"",
        "DefenseKeyProvinces: takes no parameters, not «3,8»")]
    [InlineData("configs/ai_navy_actions.json", "\"LockSeaway\"", "\"LockSeaways\"",
        "there is no action «LockSeaways»; did you mean «LockSeaway»?")]
    [InlineData("configs/countries_passive_abilities.json", "axis_infantry_1", "axis_landing_infantry_1",
        "«axis_landing_infantry_1» is a landing")]
    [InlineData("configs/countries_passive_abilities.json", "\\\"amount\\\":200", "\\\"amount\\\":200.5",
        "«amount» must be a whole number")]
    [InlineData("configs/countries_passive_abilities.json",
        "[\\\"LostProvince\\\"],\\\"amount\\\":-15", "[\\\"LostProvince\\\"],\\\"amount\\\":-115",
        "no percentage turns a loss into a gain")]
    [InlineData("configs/questions.json", "battle/ID_EXIT_TO_MENU_QUESTION", "battle/ID_END_TURN_CONFIRM",
        "the question «battle/ID_EXIT_TO_MENU_QUESTION» is missing")]
    [InlineData("configs/countries_passive_abilities.json", ":1,\\\"unit_type\\\":\\\"Infantry", ":1,\\\"unit_type\\\":\\\"Bomber",
        "volunteers must be land units")]
    [InlineData("configs/ai_paid_entities.json", "R:allies_fighter_1", "R:allies_fighters_1",
        "there is no offer «allies_fighters_1»; did you mean «allies_fighter_1»?")]
    [InlineData("configs/relations/europe1939.json", "{\"participants\": [3]},", "", "the country «3» is missing")]
    [InlineData("configs/sympathy/europe1939.json", "\"countryId1\": 2, \"countryId2\": 3,", "\"countryId1\": 3, \"countryId2\": 2,",
        "the pair «(2, 3)» is missing")]
    [InlineData("configs/science.json", "\"blockingTechs\": [1]", "\"blockingTechs\": [99]", "blockingTechs: there is no technology «99»")]
    [InlineData("configs/map/europe/zoom_levels.json", "\"minFieldOfView\": 35", "\"minFieldOfView\": 36",
        "X2View3D: minFieldOfView is 36, expected 35 where X1View3D ends")]
    [InlineData("configs/map/europe/localization.json", "\"Brussels\"", "\"Brussels and all of Flanders\"",
        "Flanders»: reaches into province")]
    [InlineData("map/europe/names.json", "37, \"enPosition\": [-", "37, \"enPosition\": [", "«Brussels»: has no town beside it")]
    [InlineData("configs/gameplay_notifications.json", "\"type\": \"UserReinforcementsArrived\"", "\"type\": \"UserResearchCompleted\"",
        "the kind «UserReinforcementsArrived» is missing")]
    [InlineData("texts/ru/battle.json", "\"battle/ID_DEFEAT\"", "\"battle/ID_DEFEATED\"",
        "texts/ru/battle.json: the term «battle/ID_DEFEAT» has no text")]
    [InlineData("texts/en/ui.json", "{", "{\"ui/ID_OLD\": \"Old\",", "ui/ID_OLD: nothing reads this text")]
    [InlineData("texts/ru/missions.json", "<ход|хода|ходов>", "<ход|ходов>", "<ход|ходов> needs 3 forms")]
    [InlineData("texts/ru/missions.json", "<as=ins>", "<as=inst>", "there is no form «inst»")]
    [InlineData("grammar/ru.json", "\"Литва\":", "\"Литвa\":", "Литва: the case «gen» is missing")]
    [InlineData("texts/en/countries_unlock.json", "{[PARAM0]}", "{[PARAM]}", "has the places")]
    [InlineData("audio/sounds/groups/battle.json", "dialog_button_click-1.ogg", "dialog_button_klick-1.ogg",
        "there is no file «dialog_button_klick-1.ogg»; did you mean «dialog_button_click-1.ogg»?")]
    [InlineData("graphics/atlas/science.json", "\"unit_tanks\"", "\"unit_tank\"",
        "there is no picture «unit_tank»; did you mean «unit_tanks»?")]
    [InlineData("prefab/ui/widget/pause.xml", "@ui/ID_", "@ui/IDD_", "prefab/ui/widget/pause.xml: there is no text «ui/IDD_")]
    [InlineData("prefab/ui/widget/battle_hud.xml", "fadeBackgroundWhenOpened=\"false\"", "",
        "battle_hud.xml: fadeBackgroundWhenOpened must be false")]
    public void A_mistake_is_found_and_named(string file, string text, string wrong, string expected)
    {
        using var repair = copy.Corrupt(file, text, wrong);

        Assert.Contains(expected, string.Join('\n', Checker.FindFaults(new Pack(copy.Folder))), StringComparison.Ordinal);
    }
}
