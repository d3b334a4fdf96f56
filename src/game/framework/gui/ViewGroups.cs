namespace MapRoom.Framework;

/// <summary>For views of one kind that stand side by side: slots, tabs, rows.</summary>
public static class ViewGroups
{
    /// <summary>Shows as many of a template's fixed slots as there is data, and hides the rest.</summary>
    public static void Fill<TView, TData>(this TView[] slots, IReadOnlyList<TData> data, Action<TView, TData> show) where TView : View
    {
        for (var i = 0; i < slots.Length; i++)
        {
            slots[i].SetActive(i < data.Count);
            if (i < data.Count)
                show(slots[i], data[i]);
        }
    }

    /// <summary>Null selects none.</summary>
    public static void SelectOnly<TView>(this IEnumerable<TView> views, TView? selected) where TView : PlateView<TView>
    {
        foreach (var view in views)
            view.SetSelected(view == selected);
    }
}
