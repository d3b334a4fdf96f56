namespace MapRoom.Framework;

/// <summary>
/// A window that is loaded on first use and kept. While it loads, the last request wins and a cancelled one is dropped. T is the
/// window's view interface.
/// </summary>
public sealed class LazyWindow<T>(IGuiWidgetLoader loader, string address, Action<T>? connect = null) : IDisposable where T : class
{
    private (Action<T> show, Action? otherwise)? _request;
    private bool _isLoading;
    private bool _isDisposed;

    /// <summary>Null until it has loaded.</summary>
    public T? view { get; private set; }

    /// <summary>Calls back with the window, at once when it is loaded. Input is locked meanwhile.</summary>
    /// <param name="otherwise">Called when the window cannot be opened, for a caller that waits for the player's answer.</param>
    public void Use(Action<T> request, Action? otherwise = null)
    {
        _request = (request, otherwise);
        if (view == null)
            Load(lockUserInput: true);
        else
            Answer(view);
    }

    /// <summary>For a window whose first use must not interrupt the player.</summary>
    public void Preload() => Load(lockUserInput: false);

    /// <summary>Forgets a request that still waits for the window.</summary>
    public void Cancel() => _request = null;

    public void Dispose()
    {
        _isDisposed = true;
        _request = null;
        (view as IDisposable)?.Dispose();
    }

    private void Load(bool lockUserInput)
    {
        if (_isLoading)
            return;
        _isLoading = true;
        loader.LoadWidget<T>(address, lockUserInput, Complete, Fail);
    }

    private void Fail()
    {
        _isLoading = false;
        TakeRequest()?.otherwise?.Invoke();
    }

    private void Complete(T loaded)
    {
        if (_isDisposed)
        {
            (loaded as IDisposable)?.Dispose();
            return;
        }
        view = loaded;
        if (connect == null || Failsafe.Run(address, () => connect(loaded)))
            Answer(loaded);
        else
            Reject(loaded);
    }

    /// <summary>Its buttons might do nothing, and then nobody could close it.</summary>
    private void Reject(T loaded)
    {
        view = null;
        (loaded as IDisposable)?.Dispose();
        Fail();
    }

    /// <summary>A window that has opened before the error can still be answered.</summary>
    private void Answer(T loaded)
    {
        if (TakeRequest() is var (show, otherwise)
            && !Failsafe.Run(address, () => show(loaded)) && loaded is not GuiWidget { isOpen: true })
            otherwise?.Invoke();
    }

    private (Action<T> show, Action? otherwise)? TakeRequest()
    {
        var request = _request;
        _request = null;
        return request;
    }
}
