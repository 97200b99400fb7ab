using Stage;

namespace Director.Trials;

/// <summary>A scene of the Director. Its drawings lie in the pack "trials", which the app doesn't ship.</summary>
internal abstract class Trial : SceneDefinition
{
    protected internal override IReadOnlyList<string> Packs => [Pack, "meadow", "transition", "shared"];
}
