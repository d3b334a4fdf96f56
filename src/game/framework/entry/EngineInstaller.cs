/*
 * Registers what it was given, such as the host, the screen and the store, then the input, text
 * and window services, then the asset sources with their library, and last the sounds. One
 * ContentFolder serves all the readers of content. Services that need regular updates go through
 * BindUpdated, which binds them under two types.
 */
using MapRoom.BattleView;
using MapRoom.Engine.Hosts;

namespace MapRoom.Framework;

/// <summary>Binds the engine's own services, before everything that the game adds.</summary>
internal sealed class EngineInstaller(GameOptions options, IHost host, Screen screen, ISoundDevice sounds, int seed) : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
        var content = new ContentFolder(options.contentPath);
        container.BindInstance(host);
        container.BindInstance(screen);
        container.BindInstance(sounds);
        container.BindInstance(options.store);
        container.BindInstance(content);
        container.BindSelf<InputService>();
        container.BindSelf<TextBook>();
        container.BindSelf<GuiScreen>();
        BindAssets(container, content);
        BindSounds(container, content, sounds);
    }

    private void BindAssets(ServiceContainer container, ContentFolder content)
    {
        var windows = new ViewTemplates(content, typeof(GuiScreen).Assembly, typeof(GuiWidget).Assembly);
        // The same object is bound twice: under its own type for those who want windows, and as
        // one asset source among the others.
        container.BindInstance(windows);
        container.BindInstance<IAssetSource>(windows);
        container.BindInstance<IAssetSource>(new SpriteArrays(content));
        container.BindInstance<IAssetSource>(new PixelPictureAssets(content));
        container.BindInstance<IAssetSource>(new BakedMapAssets(content));
        container.BindInstance<IAssetSource>(new MapSignsAssets(content));
        container.BindInstance<IAssetSource>(new SceneryModelsAssets(content));
        container.BindInstance<IAssetSource>(new TroopsUnitModelsAssets(content));
        container.BindInstance<IAssetSource>(new JsonAssets(content)); // last, since it accepts every type
        // The list of sources is resolved on this line, so a new source has to be bound above it,
        // and above JsonAssets, which would otherwise take its types.
        BindUpdated(container, new AssetLibrary(container.Resolve<IReadOnlyList<IAssetSource>>(), host.HasOwnTime));
    }

    private void BindSounds(ServiceContainer container, ContentFolder content, ISoundDevice device)
    {
        var files = new SoundFiles(content);
        var music = Json.Read<PlaylistsConfig>(content, "audio/playlists");
        // The mixer draws from a Random of its own, so playing sounds does not advance the
        // generator of the rules. It shares the files and the device with the jukebox.
        BindUpdated(container, new SoundMixer(files, device, new Random(seed)));
        BindUpdated(container, new Jukebox(music, files, device));
    }

    /// <summary>
    /// T is inferred as the concrete class, which becomes the type of the first binding. The second
    /// adds the same instance to the IUpdatable services, so the object that others resolve is the
    /// one that is updated.
    /// </summary>
    private static void BindUpdated<T>(ServiceContainer container, T service) where T : class, IUpdatable
    {
        container.BindInstance(service);
        container.BindInstance<IUpdatable>(service);
    }
}
