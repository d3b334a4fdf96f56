using System.Numerics;
using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

/// <summary>The troops layer of the small map with the game's true figures, told by hand who stands where.</summary>
public sealed class TroopsFixture
{
    private static readonly Lazy<TroopsUnitModels> Figures = new(() =>
        (TroopsUnitModels)new TroopsUnitModelsAssets(new ContentFolder(Folders.Content))
            .Read(TroopsUnitModelsAssets.Address, typeof(TroopsUnitModels))!);

    public TroopsFixture()
    {
        var services = Frames.Stage.RootServices;
        services.BindInstance<ILookRandom>(new ScriptedRandom());
        services.BindInstance<IUnitsSoundsPlayer>(new NoUnitsSoundsPlayer());
        services.BindInstance(Explosions.Object);
        var map = new Node(Frames.Stage.Root, "map").Add(new WorldMap("Small", SmallMap.Create()));
        var assets = new AssetLibrary([new MemoryAssets { [TroopsUnitModelsAssets.Address] = Figures.Value }], blocksOnLoads: true);
        Buffer = new TroopsUnits3DModelsBuffer(map);
        Frames.StartRoutine(Buffer.LoadData(new AssetsContainer(assets)));
        assets.Update(0);
        Frames.Run();
        services.BindInstance(map);
        services.BindInstance<ITroopsUnits3DModelsBuffer>(Buffer);
        View = new BattleWorldView(map, Buffer, Icons);
    }

    public Frames Frames { get; } = new();
    public Stub<IProvinceExplosionEffect> Explosions { get; } = new();
    public ProvinceIconsRenderer Icons { get; } = new();
    public TroopsUnits3DModelsBuffer Buffer { get; }
    public BattleWorldView View { get; }

    public ProvinceTroopsItem Get(int province) => View.troopsItems.First(item => item.provinceId == province);

    public void Fill(params (int Province, TroopsUnitType Type)[] troops) => View.FillProvincesInfo(troops.ToDictionary(
        entry => entry.Province, entry => Place(entry.Province, Describe(entry.Type))), showUnitsCurrentStateAnimation: false);

    public static IProvinceTroopsInfo Describe(TroopsUnitType type, int units = 3) =>
        new Stub<IProvinceTroopsInfo>()
            .With(nameof(IProvinceTroopsInfo.troopsType), TroopsSetType.Axis).With(nameof(IProvinceTroopsInfo.unitType), type)
            .With(nameof(IProvinceTroopsInfo.level), 1).With(nameof(IProvinceTroopsInfo.unitsAbsoluteAmount), units)
            .With(nameof(IProvinceTroopsInfo.troopsState), TroopsUnitState.Idle)
            .With(nameof(IProvinceTroopsInfo.showTroopsStrength), true).Object;

    private static IProvinceInfo Place(int province, IProvinceTroopsInfo troops) => new Stub<IProvinceInfo>()
        .With(nameof(IProvinceInfo.provinceCenter), new Vector3(province * 2, 0, 0)).With(nameof(IProvinceInfo.troops), troops).Object;
}
