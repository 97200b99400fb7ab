namespace Playhouse.Shell;

/// <summary>All that the app must know of a game. The menu, the Director, the tour and the bench read nothing else.</summary>
internal sealed record GameModule
{
    /// <summary>The islands of the menu that open this game. An island that no module names isn't on the wheel.</summary>
    public required IReadOnlyList<MenuGame> Islands { get; init; }

    /// <summary>Every pack that its scenes need beside "shared".</summary>
    public required IReadOnlyList<string> Packs { get; init; }

    public required IReadOnlyList<GameScene> Scenes { get; init; }

    public IReadOnlyList<GameTemplate> Templates { get; init; } = [];

    /// <summary>For each class whose objects it keeps in a store, that class's <c>BinMsg.Register</c>.</summary>
    public IReadOnlyList<Action> StoredTypes { get; init; } = [];

    /// <summary>What <see cref="Stage.Configurations"/> gives out, by name. They stay for the whole run: keep no content in them.</summary>
    public IReadOnlyList<(string Name, Func<Configuration> Make)> Configurations { get; init; } = [];

    /// <summary>Its own screens, which a scene's <see cref="ScreenController"/> asks for by the set's name.</summary>
    public IReadOnlyList<Func<ScreenSet>> ScreenSets { get; init; } = [];

    /// <summary>Its first visit makes objects that stay for the run. They are silent outside the game, and later visits add none.</summary>
    public bool LeavesPersistentObjects { get; init; }

    /// <summary>All that can be opened alone: not what only leads on. In place of a scene that plays templates stand these.</summary>
    public IEnumerable<EntryPoint> EntryPoints =>
        from scene in Scenes
        where Islands.All(island => island.Via != scene.Key)
        from template in Templates.Where(template => template.PlayedIn == scene.Key).DefaultIfEmpty()
        select new EntryPoint(scene.Key, template?.Key) { Prepare = scene.PrepareStandalone };

    /// <summary>Registers all of this. To be called once, before the first store is read.</summary>
    public void Register()
    {
        foreach (var register in StoredTypes)
            register();
        foreach (var island in Islands)
            ContentPacks.Label(island.Pack, island.Packs ?? Packs);
        foreach (var (name, make) in Configurations)
            Stage.Configurations.Register(name, make);
        foreach (var scene in Scenes)
            Stage.Scenes.Register(scene.Key, scene.Make, scene.Name);
        foreach (var template in Templates)
            template.Register();
    }
}
