using MapRoom.BattleView;
using MapRoom.Playback;

namespace MapRoom.Hud;

public sealed class ImportantProvincePointer(ICinema cinema, IProvincesMarks marks, IAsyncProcessor asyncProcessor, Stage stage)
    : BaseObject, IImportantProvincePointer
{
    public void PointTo(int provinceId)
    {
        cinema.AddClip(new PointToProvinceMovieClip(provinceId, marks, asyncProcessor, stage));
        cinema.Play(userActionsClips: false, withAnimations: true, AnimationSkip.NotAllowed);
    }
}
