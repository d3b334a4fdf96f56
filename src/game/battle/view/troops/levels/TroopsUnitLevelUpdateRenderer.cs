using MapRoom.Playback;

namespace MapRoom.BattleView;

public sealed class TroopsUnitLevelUpdateRenderer(
    ICinema cinema, IProvinceTroopsInfoProvider troopsInfoProvider, IBattleWorldView battleWorldView)
    : BaseObject, ITroopsUnitLevelUpdateRenderer
{
    private readonly UpdateTroopsScienceLevelMovieClip _movieClip = new(troopsInfoProvider, battleWorldView);

    public void AddUpdatedProvince(int provinceId)
    {
        var isQueued = _movieClip.hasProvinces;
        _movieClip.AddProvince(provinceId);
        if (!isQueued)
            cinema.AddClip(_movieClip);
    }

    private sealed class UpdateTroopsScienceLevelMovieClip(IProvinceTroopsInfoProvider troopsInfoProvider, IBattleWorldView battleWorldView)
        : InstantMovieClip
    {
        private readonly List<int> _provinces = [];

        public bool hasProvinces => _provinces.Count > 0;

        public void AddProvince(int provinceId)
        {
            if (!_provinces.Contains(provinceId))
                _provinces.Add(provinceId);
        }

        protected override void Show(bool withAnimations)
        {
            var provinces = _provinces.ToArray();
            _provinces.Clear();
            foreach (var id in provinces)
                battleWorldView.UpdateTroopsInfoAt(id, troopsInfoProvider.GetTroopsInfoAt(id), updateTroopsDataOnly: false);
        }
    }
}
