using MapRoom.Playback;

namespace MapRoom.BattleView;

public sealed class DiplomacyRelationsRenderer(
    IBattle battle, ILockedSeaRoutesProvider lockedSeaRoutesProvider, IReadOnlyList<IMapProvinceElementsRenderer> map2DProvinceElements,
    ICinema cinema, ShownRelations shownRelations, IProvinceTroopsInfoProvider troopsInfoProvider, IBattleWorldView battleWorldView)
    : MovieClipProducer, IDiplomacyRelationsRenderer
{
    /// <summary>The others' relations also change when the user's turn starts, before its replay has shown what came first.</summary>
    private bool mustWait => battle.currentPlayer != battle.userPlayer || cinema.hasPendingClips;

    public void UpdateSeaRoutesLocksViewsFor(int countryId) => UpdateProvincesOf(
        countryId, provinceId => battle.IsWaterProvince(provinceId) && lockedSeaRoutesProvider.IsProvinceLockSeaRoutes(provinceId));

    public void UpdateRelations()
    {
        var show = shownRelations.Capture();
        if (mustWait)
            RegisterClip(new ShowChangeMovieClip(show));
        else
            show();
    }

    public void UpdateTroopsAt(int provinceId)
    {
        if (!mustWait)
        {
            troopsInfoProvider.UpdateDeselectedProvince(provinceId);
            return;
        }
        var troops = troopsInfoProvider.GetTroopsInfoAt(provinceId);
        RegisterClip(new ShowChangeMovieClip(
            () => battleWorldView.UpdateTroopsInfoAt(provinceId, troops, updateTroopsDataOnly: false)));
    }

    public void UpdateCountryBounds(int countryId) => UpdateProvincesOf(
        countryId, provinceId => battle.GetProvinceNeighbours(provinceId)
            .Any(other => battle.GetProvinceOwnerId(other.provinceId) != countryId));

    public void UpdateWholeCountry(int countryId) => UpdateProvincesOf(countryId, static _ => true);

    private void UpdateProvincesOf(int countryId, Predicate<int> isAffected)
    {
        foreach (var provinceId in battle.GetPlayer(countryId)!.ProvinceIds())
            if (isAffected(provinceId))
                UpdateProvinceView(provinceId);
    }

    private void UpdateProvinceView(int provinceId)
    {
        if (mustWait)
        {
            RegisterClip(new UpdateProvinceViewMovieClip(battle, map2DProvinceElements, provinceId));
            return;
        }
        foreach (var elements in map2DProvinceElements)
            elements.SyncProvinceElementsWithBattle(provinceId, battle);
    }

    private sealed class ShowChangeMovieClip(Action show)
        : BaseMovieClip(
            delayBeforePlayInSeconds: 0, allowSkip: true, AsynchronousStatus.Never, requireUserInput: false, lockUserInput: false,
            eventProvinces: null)
    {
        public override void Play(bool showAnimations, MapViewCameraZoomLevel cameraZoomLevel, MovieClipFinishedDelegate? finishedCallback)
        {
            show();
            finishedCallback?.Invoke();
        }
    }

    private sealed class UpdateProvinceViewMovieClip(
        IBattle battle, IReadOnlyList<IMapProvinceElementsRenderer> map2DProvinceElements, int provinceId)
        : BaseMovieClip(
            delayBeforePlayInSeconds: 0, allowSkip: true, AsynchronousStatus.Never, requireUserInput: false, lockUserInput: false,
            eventProvinces: null)
    {
        private readonly IMapProvinceElementsUpdateOperation[] _updateOperations =
            [.. map2DProvinceElements.Select(elements => elements.CreateProvinceElementsUpdateOperation(provinceId, battle))];

        public override void Play(bool showAnimations, MapViewCameraZoomLevel cameraZoomLevel, MovieClipFinishedDelegate? finishedCallback)
        {
            foreach (var operation in _updateOperations)
                operation.Perform();
            finishedCallback?.Invoke();
        }
    }
}
