/*
 * Builds a player with a project made of records, so that tests can run actions and nodes without
 * files. The constructor wires up the player and its helpers, makes the project, registers the
 * listener and shows the first scene. Page, Action and Node write the records, Get finds what
 * became of them, and Call starts entries of actions. Relations to the listener are gathered in
 * Heard, which empties itself when read.
 */
using System.Globalization;
using Playhouse.Books;
using Playhouse.Core;

namespace Playhouse.Tests.Books;

/// <summary>A book of a few records, without files. Its first scene plays.</summary>
internal sealed class TinyBook : IDisposable
{
    /// <summary>A relation to this id ends up in <see cref="Heard"/>, by the name of its entry.</summary>
    private const int ListenerId = 99;

    private readonly Listener _listener = new();

    public TinyBook(params Table[] scenes)
    {
        Player = Host.Root.Add("Player").Add(new Player
        {
            hud = Host.Root.Add("HUD", new Canvas()).Add(new HUD { popupButtons = Host.Root.Add("Popup buttons").Add<PopupButtons>() }),
            popupHud = new HUD(),
            audioMixer = MixGroup.Master.Add("Book"),
        });
        Player.player = Player;
        Player.playerStoreBinding = Player.SceneObject.Add(new PlayerStoreBinding { player = Player });
        Player.assetsManager = Player.SceneObject.Add(new AssetsManager { player = Player });
        Player.audioManager = Player.SceneObject.Add(new AudioManager { player = Player });
        Player.materialPool = Player.SceneObject.Add<MaterialPool>();
        Player.project = Player.CreateChild<Project>(new Table { ["scenes"] = scenes.ToList<object?>() });
        Player.sceneSwitch.Initialize();
        // The listener has to be known before the scene plays, as an action that starts by itself
        // may call it at once.
        Player.project.references[ListenerId] = _listener;
        Show(Player.project.scenes[0]);
    }

    public TestHost Host { get; } = new();

    public Player Player { get; }

    public Project Project => Player.project;

    /// <summary>The entries that were called since the last look, in their order.</summary>
    public string Heard
    {
        get
        {
            var heard = string.Join(' ', _listener.Heard);
            _listener.Heard.Clear();
            return heard;
        }
    }

    public static Table Page(List<object?> nodes, params Table[] actions) =>
        new() { ["type"] = "scene2d", ["nodes"] = nodes, ["actions"] = actions.ToList<object?>() };

    /// <param name="relations">Such as "Start>99.begun Complete>2.Start": exit, id and entry.</param>
    public static Table Action(int id, string type, string relations = "", params (string Key, object? Value)[] settings)
    {
        // Without relations the text splits into one empty part, so the list holds a single null.
        var record = new Table { ["id"] = id, ["type"] = type, ["relations"] = relations.Split(' ').Select(Relation).ToList<object?>() };
        foreach (var (key, value) in settings)
            record[key] = value;
        return record;
    }

    /// <summary>
    /// The settings are laid out flat, key and value in turn, as AddValues takes them.
    /// </summary>
    public static Table Node(int id, params (string Key, object? Value)[] settings) =>
        new Table { ["id"] = id, ["name"] = $"Node {id}" }
            .AddValues([.. settings.SelectMany(setting => new[] { setting.Key, setting.Value })]);

    /// <param name="text">Such as "1 0.5 0".</param>
    public static Vector3 Vector(string text) =>
        text.Split(' ').Select(number => float.Parse(number, CultureInfo.InvariantCulture)).ToArray() is [var x, var y, var z]
            ? (x, y, z)
            : default;

    public T Get<T>(int id) where T : class => Project.Find<T>(id) ?? throw new ArgumentException($"No {typeof(T).Name} has the id {id}");

    /// <summary>Calls entries in turn, such as "1.Start 1.Stop".</summary>
    public void Call(string entries)
    {
        // "1.Start" is cut at its first dot into the id 1 and the entry "Start". An id that is not
        // an action throws in Get.
        foreach (var entry in entries.Split(' '))
            Get<BaseAction>(int.Parse(entry[..entry.IndexOf('.')])).InvokeMethod(entry[(entry.IndexOf('.') + 1)..]);
    }

    public void Show(Playhouse.Books.Scene scene)
    {
        // The scene becomes the current one and is prepared before it is made active. Its actions
        // wake before playing starts.
        Player.SetCurrentScene(scene);
        scene.PreparePlaying();
        scene.SceneObject.Active = true;
        scene.AwakeActions();
        scene.StartPlaying();
    }

    public void Dispose() => Host.Dispose();

    /// <summary>
    /// "Start&gt;99.begun" falls into "Start", 99 and "begun". Any other number of parts gives
    /// null.
    /// </summary>
    private static object? Relation(string text) => text.Split('>', '.') is [var exit, var id, var entry]
        ? new Table { ["out"] = exit, ["action"] = int.Parse(id), ["in"] = entry }
        : null;

    internal sealed class Listener : BaseAction
    {
        public List<string?> Heard { get; } = [];

        /// <summary>
        /// Nothing is run, only the name is kept, so calls can be compared in their order.
        /// </summary>
        public override void InvokeMethod(string? name) => Heard.Add(name);
    }
}
