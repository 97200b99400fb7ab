using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.AnimalMixing;

/// <summary>Builds the template of one game: a tree of named things, from back to front, as a scene does.</summary>
/// <param name="key">Key of its template.</param>
/// <param name="scene">The key of the scene that plays it.</param>
internal abstract class AnimalGame(string key, string scene)
{
    public string Key => key;

    public string Scene => scene;

    /// <summary>Folder of its drawings in the pack.</summary>
    public abstract string Folder { get; }

    /// <summary>Folders of drawings that must be loaded before the game is made.</summary>
    public virtual IReadOnlyList<string> ArtFolders => [$"{AnimalGames.Pack}/{Folder}"];

    /// <summary>What it says beside the praise, comfort and cheers that all share; a line of its own goes before theirs.</summary>
    protected abstract (SpeechType Type, string[] Clips)[] Lines { get; }

    protected virtual CelebrationMood Mood => CelebrationMood.Party;

    public SceneObject Make()
    {
        var colors = new ColorDealer();
        var root = new SceneObject(key, new RestartGame(), colors);
        var narrator = root.AddNarrator(key, Lines);
        Build(root);
        var celebration = root.AddCelebration(replay: root.Get<RestartGame>()!.RestartScene, Mood);
        celebration.Replayed.Add(colors.Deal);
        narrator.SpeakFor(celebration);
        return root;
    }

    /// <param name="root">
    /// Root with a <see cref="RestartGame"/>, a <see cref="ColorDealer"/> and a <see cref="Narrator"/>. It gets the game's controller here.
    /// </param>
    protected abstract void Build(SceneObject root);

    protected static Sprite Art(string name) => Content.Art(name);

    protected static SoundClip Sound(string name) => Content.Sound(name);

    protected static SceneObject Figure(string name, float scale = 1) => Content.Figure(name, scale);
}
