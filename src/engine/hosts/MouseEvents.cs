using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using MapRoom.Engine.Input;

namespace MapRoom.Engine.Hosts;

/// <summary>
/// Forwards SDL's mouse events. MonoGame only polls the state once a frame, which loses a click between two frames. SDL maps the
/// first touch to the mouse.
/// </summary>
internal sealed unsafe class MouseEvents : IDisposable
{
    private const uint Motion = 0x400, ButtonDown = 0x401, ButtonUp = 0x402, Wheel = 0x403;
    private const int ButtonOffset = 16, XOffset = 20, YOffset = 24, PreciseWheelOffset = 32;
    private readonly InputService _input;
    private readonly GCHandle _self;

    public MouseEvents(InputService input)
    {
        _input = input;
        _self = GCHandle.Alloc(this);
        Sdl.AddEventWatch(&OnEvent, GCHandle.ToIntPtr(_self));
    }

    public void Dispose()
    {
        Sdl.RemoveEventWatch(&OnEvent, GCHandle.ToIntPtr(_self));
        _self.Free();
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static int OnEvent(nint self, byte* happened)
    {
        (GCHandle.FromIntPtr(self).Target as MouseEvents)?.PassOn(happened);
        return 1;
    }

    private void PassOn(byte* happened)
    {
        switch (*(uint*)happened)
        {
            case Motion:
                _input.Move(PositionOf(happened));
                break;
            case ButtonDown or ButtonUp when ButtonOf(happened) is { } button:
                _input.Change(button, *(uint*)happened == ButtonDown, PositionOf(happened));
                break;
            case Wheel:
                _input.Turn(*(float*)(happened + PreciseWheelOffset));
                break;
        }
    }

    private static Vector2 PositionOf(byte* happened) => new(*(int*)(happened + XOffset), *(int*)(happened + YOffset));

    private static MouseButton? ButtonOf(byte* happened) => happened[ButtonOffset] switch
    {
        1 => MouseButton.Left,
        2 => MouseButton.Middle,
        3 => MouseButton.Right,
        _ => null,
    };
}
