using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

public sealed class Attack2DEffectsTests
{
    [Fact]
    public void Every_sign_ends_and_those_without_a_place_end_at_once()
    {
        var frames = new Frames();
        var effects = new Attack2DEffects(
            new Stub<IProvincesRepository>().With(nameof(IProvincesRepository.GetProvinceBy), new Stub<IProvince>().Object).Object, frames);
        var creator = new Stub<IBattleWorldCreator>().Do(nameof(IBattleWorldCreator.GetBattleCommonAsset),
            (string _, BattleAssetLoadedDelegate<Attack2DEffectsSettings> loaded) =>
                loaded(new Attack2DEffectsSettings("swords", "burst")));
        effects.LoadData(creator.Object).MoveNext();
        var ended = 0;
        for (var i = 0; i < 11; i++)
            effects.PlayDeathAnimationAt(i, () => ended++);
        Assert.Equal(1, ended);
        frames.Run(74);
        Assert.Equal(1, ended);
        frames.Run(2);
        Assert.Equal(11, ended);
        effects.PlayCombatAnimationAt(1, finishedCallback: null);
        Assert.Equal("swords", effects.animations[0].sprite);
    }
}
