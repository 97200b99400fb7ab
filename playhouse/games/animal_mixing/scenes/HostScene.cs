using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.AnimalMixing;

/// <summary>The empty stage on which a game's template is played.</summary>
internal class HostScene : SceneDefinition
{
    /// <summary>None: the template brings its own.</summary>
    protected override IReadOnlyList<string> ArtFolders => [];

    protected override void Build(SceneObject root)
    {
        root.Add("Camera", new Camera(), new DragController());
        root.Add(VoiceOver.Make());
        root.Add("Game", new GameWithLoadableAssetInitializer());
        root.Add(FingerGlow.Make(new PointerParticle()));
        root.Add(GameFrame.MakeInner());
    }
}
