using MapRoom.Commands;

namespace MapRoom.Economy;

public sealed class ReinforcementsLocator(
    IBattle battle, IReinforcementsDestinationSelector destinationSelector, IReinforcementsQueue queue, IGuiEngine guiEngine)
    : BaseObject, IReinforcementsLocator, IUserAttackEventProvider
{
    public event Action? OnPlayLandingLocationSound;
    public event Action? OnPlayLandLocationSound;
    public event UserAttackedProvinceDelegate? OnUserAttackedProvince;

    public void ValidateDestinationsFor(
        ReinforcementsType reinforcementsType, TroopsUnitType unitType, int unitsTotal, Action<bool> callback)
    {
        if (destinationSelector.HasProvinceFor(reinforcementsType, unitType, unitsTotal))
        {
            callback(true);
            return;
        }
        var reason = reinforcementsType == ReinforcementsType.LandingTroops
            ? "battle/ID_NO_BOUNDS_WITH_ENEMY_FOR_LANDING_TROOPS"
            : "battle/ID_NO_STRATEGICAL_PROVINCES_FOR_REINFORCEMENTS";
        guiEngine.ShowMessageDialog(reason, localizeMessage: true, () => callback(false));
    }

    public void LocateReinforcements(ReinforcementsType reinforcementsType, TroopsUnitType unitsType, int unitsTotal, Action<bool> callback)
    {
        destinationSelector.SelectProvinceFor(reinforcementsType, unitsType, unitsTotal, provinceId =>
        {
            if (provinceId < 0)
                callback(false);
            else if (reinforcementsType == ReinforcementsType.LandingTroops)
                ConfirmLanding(provinceId, () => Finish(provinceId), refused: () => callback(false));
            else
                ConfirmArrival(provinceId, () => Finish(provinceId));
        });

        void Finish(int provinceId)
        {
            callback(true);
            queue.Enqueue(reinforcementsType, battle.userPlayer.country.id, unitsType, unitsTotal, provinceId);
        }
    }

    private void ConfirmArrival(int provinceId, EndSelectionDelegate confirmed)
    {
        OnPlayLandLocationSound?.Invoke();
        destinationSelector.Confirm(provinceId, confirmed);
    }

    private void ConfirmLanding(int provinceId, EndSelectionDelegate confirmed, Action refused) =>
        OnUserAttackedProvince?.Invoke(provinceId, accepted =>
        {
            if (!accepted)
            {
                refused();
                return;
            }
            destinationSelector.Confirm(provinceId, confirmed);
            OnPlayLandingLocationSound?.Invoke();
        });
}
