using Myra.Graphics2D.UI;

namespace MapRoom.Hud;

public sealed class BattleHudInfoPanelItem : BattleHudItem
{
    private BattleHudCountryFlagItem playerFlag = null!;
    private BattleHudReadinessItem readiness = null!;
    private BattleHudDateItem date = null!;
    private BattleHudMissionItem mission = null!;
    private BattleHudResourcesItem resourcesAmount = null!;
    private Widget hint = null!;
    private TextLabel message = null!;

    public event FlagClickedDelegate? OnFlagClicked;

    /// <summary>The panel is there for every player.</summary>
    public override void ActivateFor(PlayerControllerType activePlayerController)
    {
    }

    public void BringToBack() => Root.BringToBack();

    public void UpdateBattleHud(IBattleStateInfo battleInfo, IBattleTaskInfo battleTaskInfo)
    {
        date.Show(battleInfo.turnNumber, battleInfo.turnDate);
        resourcesAmount.Show(battleInfo.userResources);
        mission.Show(battleTaskInfo);
        readiness.Show(battleInfo.userReadiness);
    }

    public void UpdateFlag(ICountry country) => playerFlag.Show(country.GetFlag(CountryFlag.Ordinary), country.nameLocalizationId);

    protected override void OnCreated()
    {
        base.OnCreated();
        playerFlag.OnClick += _ => OnFlagClicked?.Invoke();
        foreach (var element in new BattleHudInfoPanelItemElement[] { readiness, date, mission, resourcesAmount })
        {
            element.OnHold += ShowHint;
            element.OnRelease += _ => hint.Visible = false;
        }
    }

    private void ShowHint(BattleHudInfoPanelItemElement element)
    {
        message.Term = element.hintId;
        hint.AlignWith(element.Root);
        hint.Visible = true;
    }
}
