namespace MapRoom.Hud;

/// <summary>Puts together a division of one branch.</summary>
public sealed class AddTroopsPanel : View
{
    private static readonly (string Name, string[] UnitTypes)[] Branches =
    [
        ("Land", ["Infantry", "Elite Infantry", "Motorized", "Tanks", "Field Artillery", "Rocked Artillery"]),
        ("Air", ["Fighters", "Bombers"]),
        ("Navy", ["Submarine", "Destroyers", "Cruisers", "Battleships"]),
    ];

    private DropDown troopsBranchesList = null!;
    private TroopsTypeAmountCheatItem[] amountItems = null!;
    private Plate addButton = null!;

    protected override void OnCreated()
    {
        base.OnCreated();
        foreach (var item in amountItems)
            item.OnValueChanged += AmountItemValueChanged;
        troopsBranchesList.AddOptions(Branches.Select(branch => branch.Name));
        troopsBranchesList.Select(0);
        troopsBranchesList.Changed += TroopsBranchChanged;
        TroopsBranchChanged();
    }

    private void TroopsBranchChanged()
    {
        foreach (var item in amountItems)
            item.UpdateValue(0);
        amountItems.Fill(Branches[troopsBranchesList.SelectedIndex].UnitTypes, (item, unitType) => item.ShowUnitType(unitType));
        ShowButtons(total: 0);
    }

    private void AmountItemValueChanged(TroopsTypeAmountCheatItem item, int newValue)
    {
        var total = newValue + amountItems.Where(other => other != item).Sum(other => other.value);
        if (total <= PlayerArmy.MAX_UNITS_IN_DIVISION)
            item.UpdateValue(newValue);
        ShowButtons(total);
    }

    private void ShowButtons(int total)
    {
        foreach (var item in amountItems)
            item.AllowAdding(total < PlayerArmy.MAX_UNITS_IN_DIVISION);
        addButton.Visible = total > 0;
    }
}
