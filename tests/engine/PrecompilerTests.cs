using System.Runtime;
using System.Runtime.CompilerServices;
using MapRoom.Engine.Hosts;

namespace MapRoom.Tests.Precompiled;

/// <summary>In its own namespace, so that no other test has JIT-compiled it.</summary>
public sealed class PrecompilerTests
{
    [Fact]
    public void The_first_call_compiles_nothing_more_not_even_a_list_of_our_own_values()
    {
        Precompiler.Compile(typeof(PrecompilerTests).Assembly, [typeof(PrecompilerTests).Namespace]);
        RuntimeHelpers.RunClassConstructor(typeof(List<Step>).TypeHandle); // no call names it, so it is not found
        var before = JitInfo.GetCompiledMethodCount(currentThread: true);

        var count = CountSteps(2);

        var after = JitInfo.GetCompiledMethodCount(currentThread: true);
        Assert.Equal(before, after);
        Assert.Equal(1, count);
    }

    [Fact]
    public void A_call_through_an_interface_compiles_nothing_more_either()
    {
        Precompiler.Compile(typeof(PrecompilerTests).Assembly, [typeof(PrecompilerTests).Namespace]);
        IWalk walk = new Hike();
        var before = JitInfo.GetCompiledMethodCount(currentThread: true);

        var count = walk.CountSteps();

        var after = JitInfo.GetCompiledMethodCount(currentThread: true);
        Assert.Equal(before, after);
        Assert.Equal(2, count);
    }

    [MethodImpl(MethodImplOptions.NoInlining)]
    private static int CountSteps(int kind)
    {
        var length = kind switch { 0 => 1.5, 1 => 4, 2 => 9, 3 => 16, _ => 0 };
        return new List<Step> { new(length) }.Count;
    }

    private interface IWalk
    {
        int CountSteps();
    }

    private abstract class Walk<T>(params T[] steps) : IWalk
    {
        public int CountSteps()
        {
            var count = 0;
            foreach (var _ in GetSteps())
                count++;
            return count;
        }

        private IEnumerable<T> GetSteps()
        {
            foreach (var step in steps)
                yield return step;
        }
    }

    private sealed class Hike() : Walk<Step>(new Step(1), new Step(2));

    private readonly record struct Step(double Length);
}
