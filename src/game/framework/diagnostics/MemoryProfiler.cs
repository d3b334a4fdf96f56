/*
 * Holds the one active profiler in a static field; the static members work on its sections, and do
 * nothing or give null or 0 without it. AddObject counts an object in the newest section and
 * returns its id with that section's number, by which RemoveObject finds the same section later,
 * even if newer ones have begun.
 */
namespace MapRoom.Framework;

/// <summary>Counts live objects by type and by the section in which they were made. It does nothing until a scene has one.</summary>
public sealed class MemoryProfiler(bool enableConsoleOutput = false) : BaseBehaviour
{
    private static MemoryProfiler? _self;
    private static uint _nextObjectId;
    private readonly List<MemorySection> _sections = new(capacity: 1024);
    private readonly bool _enableConsoleOutput = enableConsoleOutput;

    public static int sectionsTotal => _self?._sections.Count ?? 0;
    /// <summary>
    /// The last index is valid because OnCreated adds "main" right after setting _self.
    /// </summary>
    public static MemorySection? currentSection => _self?._sections[^1];

    public static MemorySection? GetSectionBy(int sectionNo) => _self?._sections.ElementAtOrDefault(sectionNo);

    /// <summary>
    /// The count before the addition becomes the id, so a section's id is its index in the list:
    /// "main" gets 0, the next one 1.
    /// </summary>
    public static void StartNewSection(string sectionName) => _self?._sections.Add(new MemorySection(sectionsTotal, sectionName));

    public static ObjectMemoryMetadata? AddObject(Type type)
    {
        if (currentSection is not { } section)
            return null;
        var objectId = _nextObjectId++;
        section.AddObject(objectId, type);
        return new ObjectMemoryMetadata(objectId, section.id);
    }

    public static void RemoveObject(ObjectMemoryMetadata objData) => GetSectionBy(objData.sectionNo)?.RemoveObject(objData.objectId);

    protected override void OnCreated()
    {
        base.OnCreated();
        if (_enableConsoleOutput)
            Log.Line("---------------    NEW MEMORY PROFILER SESSION STARTED       ----------------------");
        // A second profiler removes its own node and leaves the sections and ids of the first
        // untouched.
        if (_self != null)
        {
            Node.Destroy();
            return;
        }
        _self = this;
        _nextObjectId = 0;
        StartNewSection("main");
    }

    protected override void OnDestroyed()
    {
        // A rejected second profiler also ends up here and must not clear the active one.
        if (_self == this)
            _self = null;
        base.OnDestroyed();
    }
}
