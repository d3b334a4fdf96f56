using System.Numerics;

namespace MapRoom.BattleView;

/// <summary>One figure of a troops set, ready to be put on the map. Its mesh is built lazily, on the first draw.</summary>
public sealed class TroopsUnitTemplate(
    TroopsUnitModelFile file, TroopsUnitViewSettings settings, FlightSettings flight, IReadOnlyDictionary<string, string> palette)
{
    private readonly Lazy<SolidModel> _solid = new(() => new SolidModel(file.parts, file.scale, palette));
    private readonly Lazy<SolidModel> _flyingSolid =
        new(() => new SolidModel(TakeOffRod(file.parts), file.scale * flight.planeScale, palette));

    public TroopsUnitViewSettings settings { get; } = settings;
    public TroopsUnitType unitType => file.type;
    public TroopsBranch troopsBranch { get; } = TroopsBranches.Of(file.type);
    public SolidModel solid => _solid.Value;

    /// <summary>A plane without the rod that holds it over its base, its middle at the origin.</summary>
    public SolidModel flyingSolid => _flyingSolid.Value;
    public Vector3 infoPanelRelativeToModelPosition { get; } = new(file.panel);

    public SolidClip GetClip(string clip) => file.clips[clip];

    public IReadOnlyList<SolidPoint> GetPoints(string kind) => file.points.GetValueOrDefault(kind) ?? [];

    /// <summary>Puts a new figure below a node.</summary>
    public ProvinceTroopsUnit3D Create(Node parent)
    {
        var node = new Node(parent.Stage, file.name);
        node.Add(new ProvinceTroopsUnit3DAnimator(this));
        foreach (var animator in CreateAnimators())
            node.Add(animator);
        var model = node.Add(new ProvinceTroopsUnit3D(this));
        node.SetParent(parent);
        return model;
    }

    private static SolidPart[] TakeOffRod(SolidPart[] parts) =>
        [.. parts.Where(part => part.name != "rod").Select(part => part.parent == "" ? part with { pivot = [0, 0, 0] } : part)];

    private BaseBehaviour[] CreateAnimators() => troopsBranch switch
    {
        TroopsBranch.Land => [new LandTroopsRelocationAnimator(), new LandTroopsAttackAnimator(settings)],
        TroopsBranch.Navy => [new LandTroopsRelocationAnimator(), new ShipsAttackAnimator()],
        _ =>
        [
            new AirTroopsRelocationAnimator(flight),
            file.type == TroopsUnitType.Bomber ? new BombersFlyAnimator(flight) : new FightersFlyAnimator(flight),
            new ReturnToAirPortAnimator(flight), new AirTroopsCrashAnimator(flight), new PlaneAttitude(),
        ],
    };
}
