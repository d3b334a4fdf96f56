using System.Numerics;

namespace MapRoom.BattleView;

/// <summary>One figure of a troops set, ready to be put on the map. Its solid form is made when somebody draws it.</summary>
public sealed class TroopsUnitTemplate(TroopsUnitModelFile file, TroopsUnitViewSettings settings, IReadOnlyDictionary<string, string> palette)
{
    private readonly Lazy<SolidModel> _solid = new(() => new SolidModel(file.parts, file.scale, palette));

    public TroopsUnitViewSettings settings { get; } = settings;
    public SolidModel solid => _solid.Value;
    public Vector3 infoPanelRelativeToModelPosition { get; } = new(file.panel);
    public float troopsPointerRelativeToModelHeight => file.pointer;

    public SolidClip GetClip(string clip) => file.clips[clip];

    public IReadOnlyList<SolidPoint> GetPoints(string kind) => file.points.GetValueOrDefault(kind) ?? [];

    /// <summary>Puts a new figure below a node.</summary>
    public ProvinceTroopsUnit3D Create(Node parent)
    {
        var node = new Node(parent.Stage, file.name);
        node.Add(new ProvinceTroopsUnit3DAnimator(this));
        if (file.kind != TroopsUnitKind.air)
            node.Add(new LandTroopsRelocationAnimator());
        if (file.kind == TroopsUnitKind.land)
            node.Add(new LandTroopsAttackAnimator(settings));
        else if (file.kind == TroopsUnitKind.navy)
            node.Add(new ShipsAttackAnimator());
        var model = node.Add(new ProvinceTroopsUnit3D(this));
        node.SetParent(parent);
        return model;
    }
}
