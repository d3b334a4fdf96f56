using MapRoom.Tests.Kit;

namespace MapRoom.Bench;

internal sealed class DamagesEndurance : Endurance
{
    private const int Battles = 4;

    private readonly List<StoredBattle> _stored = [.. Enumerable.Range(1, Battles).SelectMany(RestartsEndurance.PlayBattle)];
    private int _refused;

    protected override int UsualCount => 2000;

    protected override void Play(int number) => _refused += DamagedBattle.Play(Damage.Choose(_stored, new EngineRandom(number))) ? 0 : 1;

    protected override IEnumerable<string> Summarize() =>
        [$"{_refused} were refused, and began anew unless they were won", RestartsEndurance.DescribeVariety(_stored)];
}
