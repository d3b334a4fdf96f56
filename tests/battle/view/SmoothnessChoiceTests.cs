using System.Numerics;

namespace MapRoom.Tests.Battle;

public sealed class SmoothnessChoiceTests
{
    [Theory]
    [InlineData(0.04f, true, true)]
    [InlineData(0.04f, false, false)]
    [InlineData(0.016f, true, false)]
    public void EdgesAreRoughOnlyInSlowMotion(float frameSeconds, bool isMoving, bool isPlain)
    {
        var choice = new SmoothnessChoice();
        var camera = Matrix4x4.Identity;
        for (var frame = 0; frame < 60; frame++)
            choice.IsPlain(camera, frameSeconds);
        if (isMoving)
            camera.M41 = 1;
        Assert.Equal(isPlain, choice.IsPlain(camera, frameSeconds));
    }

    [Fact]
    public void OneHitchChangesNothing()
    {
        var choice = new SmoothnessChoice();
        choice.IsPlain(Matrix4x4.Identity, 2);
        Assert.False(choice.IsPlain(default, 0.016f));
    }
}
