/*
 * Makes one faulty copy of a stored battle and describes the fault for the failure message. Choose
 * picks a chunk, then a battle to hit, lets Spoil replace or alter the chunk's bytes, and packs
 * the result into a new record. All choices come from the given dice, so the same battles and the
 * same rolls give the same damage.
 */
using System.Buffers.Binary;

namespace MapRoom.Tests.Kit;

/// <summary>A stored battle with one fault in one of its chunks.</summary>
public sealed record Damage(StoredBattle Battle, string Description)
{
    private static readonly int[] OddNumbers = [-2, -1, 0, 1, 13, 999, short.MaxValue, int.MaxValue, int.MinValue];

    /// <summary>All chunks are hit equally often, each in a battle where it has content.</summary>
    public static Damage Choose(IReadOnlyList<StoredBattle> battles, IRandom dice)
    {
        // The ids come from the first battle alone, so the other battles must have the same
        // chunks.
        var id = Pick(BattleProgressBlob.Read(battles[0].Progress), dice).Id;
        // The shortest version counts as empty: with lengths 4, 4 and 20 only the third battle
        // qualifies. If all are equally long, any battle may be hit.
        var emptyLength = battles.Min(battle => battle.GetChunk(id).Length);
        var filled = battles.Where(battle => battle.GetChunk(id).Length > emptyLength).ToArray();
        var victim = Pick(filled.Length > 0 ? filled : battles, dice);
        var (state, fault) = Spoil(victim.GetChunk(id), foreign: Pick(battles, dice).GetChunk(id), dice);
        return new Damage(
            victim with { Progress = SavedBattle.ChangeChunk(victim.Progress, id, _ => state) }, $"'{id}' {fault} in {victim.Start}");
    }

    private static (byte[]? State, string Fault) Spoil(byte[] state, byte[] foreign, IRandom dice)
    {
        var place = dice.Between(0, state.Length);
        // Of twelve equal rolls, one each loses, cuts or swaps the chunk, three flip a bit, three
        // write an odd number and three a number from 0 to 49.
        return dice.Between(0, 12) switch
        {
            0 => (null, "lost"),
            1 => (state[..place], $"cut at {place}"),
            2 => (foreign, "taken from another battle"),
            < 6 => FlipBit(state, place, bit: dice.Between(0, 8)),
            < 9 => Overwrite(state, place, Pick(OddNumbers, dice)),
            _ => Overwrite(state, place, dice.Between(0, 50)),
        };
    }

    private static (byte[], string) FlipBit(byte[] state, int place, int bit)
    {
        state[place] ^= (byte)(1 << bit);
        return (state, $"with bit {bit} of byte {place} flipped");
    }

    /// <summary>Most chunks are rows of integers, so an aligned one is a plausible id, count or amount.</summary>
    private static (byte[], string) Overwrite(byte[] state, int place, int number)
    {
        // Rounds down to a multiple of four, but keeps all four bytes inside the chunk: in 10
        // bytes, place 5 gives 4, and place 9 gives 6 instead of 8.
        var aligned = Math.Min(place - (place % sizeof(int)), state.Length - sizeof(int));
        BinaryPrimitives.WriteInt32LittleEndian(state.AsSpan(aligned), number);
        return (state, $"with {number} at byte {aligned}");
    }

    private static T Pick<T>(IReadOnlyList<T> items, IRandom dice) => items[dice.Between(0, items.Count)];
}
