namespace MapRoom.Meta;

public sealed class ScenarioSelectorSoundsPlayer : BaseObject
{
    public ScenarioSelectorSoundsPlayer(ISoundsPlayer soundsPlayer, IScenarioSelector selector)
    {
        selector.OnScenarioClicked += () => soundsPlayer.PlaySound("select_scenario");
        selector.OnChangePage += () => soundsPlayer.PlaySound("change_scenario_page");
        selector.OnStartScenario += () => soundsPlayer.PlaySound("start_scenario");
        selector.OnBuyScenario += () => soundsPlayer.PlaySound("buy_scenario");
        selector.OnOpenScenario += () => soundsPlayer.PlaySound("open_scenario_missions");
    }
}
