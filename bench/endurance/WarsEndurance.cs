using MapRoom.Tests.Kit;

namespace MapRoom.Bench;

internal sealed class WarsEndurance : Endurance
{
    protected override int UsualCount => 300;

    protected override void Play(int number) => CheckedWar.Play(seed: number, turns: 100);
}
