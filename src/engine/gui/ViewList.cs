using MapRoom.Engine.Assets;
using Myra.Graphics2D.UI;

namespace MapRoom.Engine.Gui;

/// <summary>A pool of views of one template in a panel, one shown per data item.</summary>
public sealed class ViewList<T>(View owner, Template template, Container panel, Action<T>? connect = null) where T : View
{
    private readonly List<T> _views = [];

    /// <summary>How many are shown.</summary>
    public int Count { get; private set; }

    /// <summary>Those that are shown, in the order of the data.</summary>
    public IEnumerable<T> Shown => _views.Take(Count);

    public T this[int index] => _views[index];

    public void Fill<TData>(IReadOnlyList<TData> data, Action<T, TData> show)
    {
        Count = data.Count;
        while (_views.Count < Count)
            Add();
        for (var i = 0; i < _views.Count; i++)
            _views[i].SetActive(i < Count);
        for (var i = 0; i < Count; i++)
            show(_views[i], data[i]);
    }

    private void Add()
    {
        var view = owner.Create<T>(template, panel);
        _views.Add(view);
        connect?.Invoke(view);
    }
}
