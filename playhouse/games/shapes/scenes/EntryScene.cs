namespace Playhouse.Games.Shapes;

/// <summary>Readies the game. It is seen only while levels are still on their way.</summary>
internal sealed class EntryScene : SceneDefinition
{
    protected override IReadOnlyList<string> ArtFolders => [];

    protected override void Build(SceneObject root)
    {
        root.Add("Camera", new Camera { Background = Color.Parse("#74c8f3") });
        root.Add(KernelObject.Make());
        root.Add("Curtain", new EntryLoadingScreen { _picture = HoppingShapes.Template });
    }
}
