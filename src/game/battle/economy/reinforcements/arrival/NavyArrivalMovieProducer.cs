using MapRoom.BattleView;
using MapRoom.Playback;

namespace MapRoom.Economy;

/// <summary>New ships take neutral water without any command, so no other clip would show its new owner or the routes it closes.</summary>
public sealed class NavyArrivalMovieProducer : MovieClipProducer
{
    public NavyArrivalMovieProducer(
        IBattle battle, IAddPendingReinforcementsAction arrivals, IReadOnlyList<IMapProvinceElementsRenderer> provinceElements)
    {
        arrivals.OnReinforcementsArrived += group =>
        {
            if (battle.IsWaterProvince(group.destinationProvinceId))
                RegisterClip(new NavyArrivalMovieClip(group.destinationProvinceId, battle, provinceElements));
        };
    }

    private sealed class NavyArrivalMovieClip(int provinceId, IBattle battle, IReadOnlyList<IMapProvinceElementsRenderer> provinceElements)
        : InstantMovieClip
    {
        protected override void Show(bool withAnimations)
        {
            foreach (var element in provinceElements)
                element.SyncProvinceElementsWithBattle(provinceId, battle);
        }
    }
}
