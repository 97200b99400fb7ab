using Stage;

namespace Director.Trials;

/// <summary>A scene of the Director. Its drawings lie in the pack "trials", which the app doesn't ship.</summary>
internal abstract class Trial : SceneDefinition
{
    protected internal override IReadOnlyList<string> Packs => [Pack, "meadow", "transition", "shared"];

    /// <summary>Only what it takes as it opens: the pack has the drawings of all trials. One that needs others later names them.</summary>
    protected internal override IReadOnlyList<string> ArtFolders => [];
}
