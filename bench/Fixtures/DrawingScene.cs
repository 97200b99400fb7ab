using Playhouse.Games.ColoringBook;
using Stage;

namespace Bench.Fixtures;

/// <summary>The coloring book with a page open, and the way of photos to the graphics card.</summary>
internal sealed class DrawingScene : PlayedScene
{
    public DrawingScene()
        : base(ColoringBookGame.Module, ConstantScenesName.coloringSceneName)
    {
        while (Scenes.Find<PageCanvas>()?.Sheet == null)
            Frame();
        // What runs for the first time takes longer than ever after.
        Drag((400, 500), (1400, 600));
        Tap("Photo");
        Play(4);
        var saved = SafeFile.InBackground(static () => true);
        while (!saved.IsCompleted)
            Frame();
        Play(1);
    }

    protected override float FrameTime => 0.1f;

    protected override Texture? Changing => Scenes.Find<RawImage>()?.Texture;
}
