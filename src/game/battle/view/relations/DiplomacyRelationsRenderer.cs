using MapRoom.Playback;

namespace MapRoom.BattleView;

public sealed class DiplomacyRelationsRenderer(
    IBattle battle, IProvincesRepository provinces, IReadOnlyList<IMapProvinceElementsRenderer> map2DProvinceElements,
    ICinema cinema, ShownRelations shownRelations, IProvinceTroopsInfoProvider troopsInfoProvider, IBattleWorldView battleWorldView)
    : MovieClipProducer, IDiplomacyRelationsRenderer
{
    /// <summary>The others' relations also change when the user's turn starts, before its replay has shown what came first.</summary>
    private bool mustWait => battle.currentPlayer != battle.userPlayer || cinema.hasPendingClips;

    /// <summary>
    /// Relations change rarely, so all provinces follow each change. In the user's turn they are read when the clip plays: an uprising
    /// may take one before.
    /// </summary>
    public void UpdateRelations()
    {
        var showRelations = shownRelations.Capture();
        var updates = battle.currentPlayer == battle.userPlayer ? null : CreateUpdates();
        if (mustWait)
            RegisterClip(new ShowChangeMovieClip(Show));
        else
            Show();

        void Show()
        {
            showRelations();
            (updates ?? CreateUpdates()).ForEach(static update => update.Perform());
        }
    }

    /// <summary>In the user's own turn the figures keep the poses of their pending orders.</summary>
    public void UpdateTroopsAt(int provinceId)
    {
        var troops = troopsInfoProvider.GetTroopsInfoAt(provinceId);
        if (mustWait)
            RegisterClip(new ShowChangeMovieClip(
                () => battleWorldView.UpdateTroopsInfoAt(provinceId, troops, updateTroopsDataOnly: false)));
        else
            troopsInfoProvider.UpdateDeselectedProvince(provinceId);
    }

    private List<IMapProvinceElementsUpdateOperation> CreateUpdates() => provinces.All().Where(province => !province.neutral)
        .SelectMany(province => map2DProvinceElements.Select(it => it.CreateProvinceElementsUpdateOperation(province.id, battle)))
        .ToList();

    private sealed class ShowChangeMovieClip(Action show) : InstantMovieClip
    {
        protected override void Show(bool withAnimations) => show();
    }
}
