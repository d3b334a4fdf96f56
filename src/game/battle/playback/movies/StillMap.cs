using MapRoom.Commands;

namespace MapRoom.Playback;

/// <summary>
/// Calls off the camera's flight to the player's own order when he uses the mouse: he aims at what he sees, and the map must not slip
/// away from under his next click.
/// </summary>
public sealed class StillMap : BaseObject, IDisposable
{
    private readonly ICinemaCamera _camera;
    private readonly IBattle _battle;
    private readonly IStartTutorial _startTutorial;
    private readonly InputService _input;
    private bool _showsOrder;

    public StillMap(
        ICinema cinema, ICinemaCamera camera, IBattle battle, IBattleCommandsQueue commandsQueue, IStartTutorial startTutorial,
        InputService input)
    {
        (_camera, _battle, _startTutorial, _input) = (camera, battle, startTutorial, input);
        commandsQueue.OnCommandAdded += OrdersChanged;
        commandsQueue.OnCommandCancelled += OrdersChanged;
        commandsQueue.OnCommandsApplied += OrdersShown;
        cinema.OnMoviesFinished += OrdersShown;
        input.MouseUsed += CallOffFlights;
    }

    public void Dispose() => _input.MouseUsed -= CallOffFlights;

    /// <summary>The tutorial's steps count on everything being seen.</summary>
    private void OrdersChanged(IBattleCommand command) =>
        _showsOrder = _startTutorial.completed && _battle.currentPlayer.controllerType == PlayerControllerType.Manual;

    private void OrdersShown() => _showsOrder = false;

    /// <summary>An order has several clips, and each may want to go there.</summary>
    private void CallOffFlights()
    {
        while (_showsOrder && _camera.isMoving)
            _camera.CancelMove();
    }
}
